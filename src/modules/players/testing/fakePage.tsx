/** The web view of a player's test: `jest.mock('@/platform/web-view', () => require('…/fakePage'))`. */
import { act } from '@testing-library/react-native';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { encodeEvent } from '@/shared/messages/codec';
import { PAGE_SHOWN } from '@/shared/pages/shown';

export type FakePage = {
  html: string;
  onMessage: (event: object) => void;
  posted: string[];
  /** What it still has to report, before it may be left. */
  report?: () => Promise<void>;
};

/** One for each question drawn, the newest last. */
export const pages: FakePage[] = [];

type Props = {
  ref: Ref<object>;
  source: { html: string };
  onMessage: FakePage['onMessage'];
  testID?: string;
};

/** A waiting page is ready at once, and each question drawn. */
export const WebView = ({ ref, source, onMessage, testID }: Props) => {
  const [page] = useState<FakePage>(() => ({ html: '', onMessage, posted: [] }));
  const [isWaiting] = useState(testID === 'waiting-page');
  const draw = (html: string) => {
    if (page.html !== html) pages.push(page);
    page.html = html;
  };
  if (!isWaiting) draw(source.html);
  page.onMessage = onMessage;
  const tell = (data: string) => page.onMessage({ nativeEvent: { data } });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page gets ready once.
  useEffect(() => tell(PAGE_SHOWN), []);
  useImperativeHandle(ref, () => ({
    postMessage: (text: string) => page.posted.push(text),
    hand: (html: string) => {
      draw(html);
      tell(PAGE_SHOWN);
    },
    injectJavaScript: () =>
      page.report
        ? void page.report().then(() => tell('velmora-flushed'))
        : tell('velmora-flushed'),
  }));
  return null;
};

export const say = (page: FakePage | undefined, key: string, value?: unknown) =>
  act(async () => page?.onMessage({ nativeEvent: { data: encodeEvent(key, value) } }));
