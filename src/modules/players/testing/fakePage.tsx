/** The web view of a player's test: `jest.mock('@/platform/web-view', () => require('…/fakePage'))`. */
import { act } from '@testing-library/react-native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { encodeEvent } from '@/shared/messages/codec';

export type FakePage = { html: string; onMessage: (event: object) => void; posted: string[] };

/** One for each question drawn, the newest last. */
export const pages: FakePage[] = [];

type Props = {
  ref: Ref<object>;
  source: { html: string };
  onMessage: FakePage['onMessage'];
  inert?: boolean;
};

/** A waiting page never gets ready here: each question opens its own. */
export const WebView = ({ ref, source, onMessage, inert }: Props) => {
  const [page] = useState<FakePage>(() => ({ html: '', onMessage, posted: [] }));
  if (!inert && page.html !== source.html) pages.push(page);
  Object.assign(page, { html: source.html, onMessage });
  useImperativeHandle(ref, () => ({
    postMessage: (text: string) => page.posted.push(text),
    // The page has nothing left to report.
    injectJavaScript: () => page.onMessage({ nativeEvent: { data: 'velmora-flushed' } }),
  }));
  return null;
};

export const say = (page: FakePage | undefined, key: string, value?: unknown) =>
  act(async () => page?.onMessage({ nativeEvent: { data: encodeEvent(key, value) } }));
