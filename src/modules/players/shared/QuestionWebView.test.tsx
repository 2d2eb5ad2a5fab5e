import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { TypeAnswer, TypeApp } from '@/shared/constants/playerEnums';
import { encodeEvent } from '@/shared/messages/codec';
import { PAGE_SHOWN } from '@/shared/pages/shown';
import { type PageHandlers, type QuestionPageHandle, TestQuestionWebView } from './QuestionWebView';

/** Scripts and texts given to any page, in order. */
const mockScripts: string[] = [];
jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = require('react');
  const { View } = require('react-native');
  const WebView = ({ ref, ...props }: { ref: never }) => {
    useImperativeHandle(ref, () => ({
      injectJavaScript: (script: string) => mockScripts.push(script),
      postMessage: (text: string) => mockScripts.push(text),
    }));
    return <View {...props} />;
  };
  return { WebView };
});
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'));
const { become, warnOfMemory } = require('@/platform/app-state/fake');

/** Each document's first word. */
const LISTENS = 'velmora-page-listens';

beforeEach(() => {
  jest.useFakeTimers();
  mockScripts.length = 0;
});
afterEach(() => jest.useRealTimers());

const first = { stepId: 1, typeAnswer: TypeAnswer.TextOption };
const second = { ...first, stepId: 2 };
const draw = (question: object | null, on?: PageHandlers) => (
  <TestQuestionWebView currentQuestion={question} typeApp={TypeApp.Velmora} on={on} />
);

const all = (name: string) => screen.queryAllByTestId(name, { includeHiddenElements: true });
const page = () => screen.getByTestId('question-page').props;
const waiting = () => all('waiting-page')[0]?.props;
/** As the page does: each text begins with a word that it alone can read. */
const say = (to: ReturnType<typeof page> | undefined, text: string) => {
  const [, word = ''] = /postMessage\('(.*?)' \+ text/.exec(to?.source.html) ?? [];
  return act(async () => to?.onMessage?.({ nativeEvent: { data: word + text } }));
};
const written = (text: string) => encodeEvent('SendAnswer', { dataOptionText: [text] });
const rest = () => act(async () => jest.advanceTimersByTime(1_000));

/** A question on screen, and a page under it that is ready for the next. */
const openWithNext = async (on?: PageHandlers) => {
  const { rerender } = await render(draw(first, on));
  await say(page(), PAGE_SHOWN);
  await rest();
  await say(waiting(), PAGE_SHOWN);
  return (question: object | null) => rerender(draw(question, on));
};

test('a page that the phone has ended comes back with what was written last', async () => {
  const change = await openWithNext();
  const { html } = page().source;
  await say(page(), written('Bài làm'));
  expect(page().source.html).toBe(html);
  await act(async () => page().onRenderProcessGone());
  expect(page().source.html).toContain('>Bài làm</textarea>');
  // Where one page had no room, a second has none.
  await rest();
  expect(waiting()).toBeUndefined();

  await change(second);
  await act(async () => page().onRenderProcessGone());
  expect(page().source.html).not.toContain('Bài làm');
});

test('what the app told a page counts for the one that takes its place', async () => {
  const handle = createRef<QuestionPageHandle>();
  await render(
    <TestQuestionWebView ref={handle} currentQuestion={first} typeApp={TypeApp.Velmora} />,
  );
  await say(page(), LISTENS);
  await say(page(), PAGE_SHOWN);
  const posted = ['LockAnswer---true', 'showImage---1', 'ShowAnswer---{}', 'LockAnswer---false'];
  for (const text of posted) handle.current?.postMessage(text);
  expect(mockScripts.splice(0)).toEqual(posted);

  // A photo that was taken comes back before its page does.
  await act(async () => page().onRenderProcessGone());
  handle.current?.postMessage('showImage---2');
  await act(async () => page().onLoadStart({ nativeEvent: { url: 'about:blank' } }));
  await say(page(), LISTENS);
  await say(page(), PAGE_SHOWN);
  expect(mockScripts).toEqual(['ShowAnswer---{}', 'LockAnswer---false', 'showImage---2']);
});

test('the next question is put into the waiting page, and the last one is heard no more', async () => {
  const heard: unknown[] = [];
  const change = await openWithNext({
    SendAnswer: (answer, { stepId }) => heard.push([stepId, answer?.dataOptionText]),
  });
  await say(waiting(), written('Của ai?'));
  await change(second);
  expect(mockScripts.at(-1)).toMatch(/^takeDocument\(.*step-id=\\"2\\"/);
  // Until the new page is drawn, the pupil sees the old one.
  const [next, last] = all('question-page');
  await say(last?.props, written('Câu 1'));
  await say(next?.props, PAGE_SHOWN);
  // The new page is in sight and takes taps before the old one is ended.
  expect(page().source).toBe(next?.props.source);
  await say(last?.props, written('Câu 1'));
  await rest();
  expect(all('question-page')).toHaveLength(1);
  await say(page(), written('Câu 2'));
  expect(heard).toEqual([[2, ['Câu 2']]]);

  // The phone ends it: the page is opened with its question, not as the empty one that it was.
  await act(async () => page().onRenderProcessGone());
  expect(page().source.html).toContain('>Câu 2</textarea>');
});

test('a question that comes before its page is ready is put in as soon as it is', async () => {
  const handle = createRef<QuestionPageHandle>();
  const drawn = (question: object | null) => (
    <TestQuestionWebView ref={handle} currentQuestion={question} typeApp={TypeApp.Velmora} />
  );
  const { rerender } = await render(drawn(null));
  await say(waiting(), LISTENS);
  await rerender(drawn(first));
  handle.current?.postMessage('LockAnswer');
  expect(mockScripts).toEqual([]);
  await say(page(), PAGE_SHOWN);
  await say(page(), LISTENS);
  // What was meant for the question hasn't gone to the page without one.
  expect(mockScripts).toEqual([expect.stringContaining('step-id=\\"1\\"'), 'LockAnswer']);
});

test('only a player in front, on a phone with memory to spare, has a second page', async () => {
  await openWithNext();
  await act(async () => become('background'));
  expect(waiting()).toBeUndefined();
  await act(async () => become('active'));
  await rest();
  expect(waiting()).toBeDefined();
  await act(async () => warnOfMemory());
  expect(waiting()).toBeUndefined();
  await rest();
  expect(waiting()).toBeUndefined();
  expect(all('question-page')).toHaveLength(1);
});
