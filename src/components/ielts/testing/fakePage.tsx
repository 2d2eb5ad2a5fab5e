/** The web view of an IELTS player's test: `jest.mock('@/platform/web-view', () => require('…/fakePage'))`. */
import { act } from '@testing-library/react-native';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';

export interface FakePage {
  html: string;
  posted: string[];
  /** What a gap reports once it is left. */
  typing?: string;
  tell: (data: string) => void;
  /** The phone was short of memory and has ended it. */
  end: () => void;
}

/** One for each page drawn, the newest last. */
export const pages: FakePage[] = [];

/** Whether a picture of the next pages never comes. */
export const pictures = { hang: false };

interface Props {
  ref: Ref<object>;
  source: { html: string };
  onMessage: (event: object) => void;
  onLoadEnd?: () => void;
  onRestart?: () => void;
}

export const WebView = ({ ref, source, onMessage, onLoadEnd, onRestart }: Props) => {
  const [page] = useState((): FakePage => {
    const drawn = { html: source.html, posted: [], tell: () => {}, end: () => {} };
    pages.push(drawn);
    return drawn;
  });
  page.html = source.html;
  page.end = () => onRestart?.();
  page.tell = data => onMessage({ nativeEvent: { data } });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page loads once.
  useEffect(() => {
    if (!pictures.hang) onLoadEnd?.();
    return () => {
      page.tell = () => {};
    };
  }, []);
  useImperativeHandle(ref, () => ({
    postMessage: (text: string) => page.posted.push(text),
    injectJavaScript: () => {
      const { typing } = page;
      page.typing = undefined;
      if (typing) page.tell(typing);
      page.tell('velmora-flushed');
    },
  }));
  return null;
};

export const say = (page: FakePage | undefined, ...frames: string[]) =>
  act(async () => {
    for (const frame of frames) page?.tell(frame);
  });
