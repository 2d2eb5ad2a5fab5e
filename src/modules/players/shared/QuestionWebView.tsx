import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import type { TypeApp } from '@/shared/constants/playerEnums';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { decodeEvent } from '@/shared/messages/codec';
import { useFlush } from '@/shared/pages/useFlush';
import {
  type DataStandard,
  type QuestionPageEvents,
  renderHtml,
  renderTestResult,
  type SendAnswerPayload,
  WebViewType,
} from '../../question-page';

/** What a player does at the messages that it knows; it never hears of others. */
export type PageHandlers<Question extends DataStandard = DataStandard> = {
  [Key in keyof QuestionPageEvents]?: (
    /** Absent where the page sent none, or nothing readable. */
    value: QuestionPageEvents[Key] | undefined,
    /** The question whose page speaks: it may have left the screen since. */
    question: Question,
  ) => void;
};

export type QuestionPageHandle = Omit<WebViewHandle, 'goBack'> & {
  /** Resolves once the page has reported whatever is still being typed. */
  flush(): Promise<void>;
};

type Props<Question extends DataStandard> = {
  ref?: Ref<QuestionPageHandle>;
  currentQuestion: Question;
  typeApp: TypeApp;
  on?: PageHandlers<Question>;
};

type Answered = { question: DataStandard; answer: DataStandard };

type Render = (question: DataStandard, typeApp: TypeApp) => string;

const QuestionWebView = <Question extends DataStandard>({
  ref,
  currentQuestion,
  typeApp,
  on,
  render,
}: Props<Question> & { render: Render }) => {
  const view = useRef<WebViewHandle>(null);
  const { flush, isAnswer } = useFlush(view);
  /** What was answered last, and on which question: for a page that has to begin again. */
  const latest = useRef<Answered>(undefined);
  const [restored, setRestored] = useState<Answered>();
  const answer = restored?.question === currentQuestion ? restored.answer : undefined;
  const source = useMemo(
    () => ({ html: render({ ...currentQuestion, ...answer }, typeApp), baseUrl: BASE_URL_WEB }),
    [render, currentQuestion, answer, typeApp],
  );

  useImperativeHandle(ref, () => ({
    postMessage: text => view.current?.postMessage(text),
    injectJavaScript: script => view.current?.injectJavaScript(script),
    reload: () => view.current?.reload(),
    flush,
  }));

  const receive = ({ nativeEvent: { data } }: { nativeEvent: { data: string } }) => {
    if (isAnswer(data)) return;
    const { key, value } = decodeEvent(data);
    if (key === 'SendAnswer' && value) {
      const { dataOptionId, dataOptionText, linkAnswer } = value as SendAnswerPayload;
      latest.current = {
        question: currentQuestion,
        answer: { userOptionId: dataOptionId, userOptionText: dataOptionText, linkAnswer },
      };
    }
    const handler = on?.[key as keyof QuestionPageEvents];
    (handler as ((value: unknown, question: Question) => void) | undefined)?.(
      value,
      currentQuestion,
    );
  };

  return (
    <WebView
      // A page of its own for each question: what the last one still says can't be taken for an
      // answer to this one.
      key={String(currentQuestion.stepId)}
      ref={view}
      source={source}
      onMessage={receive}
      onRestart={() => setRestored(latest.current)}
      showsVerticalScrollIndicator={false}
      testID="question-page"
    />
  );
};

const practicePage: Render = (question, typeApp) =>
  renderHtml(question, typeApp, { isPractice: true, webViewType: WebViewType.Default });
const testPage: Render = (question, typeApp) =>
  renderHtml(question, typeApp, { isPractice: false, webViewType: WebViewType.Default });
const homeworkPage: Render = (question, typeApp) =>
  renderHtml(question, typeApp, { isPractice: false, webViewType: WebViewType.Assigment });
const resultPage: Render = (question, typeApp) => renderTestResult(question, typeApp);

/** These draw a page anew only for another question or edition. Handlers may change freely. */
export const PracticeQuestionWebView = <Question extends DataStandard>(props: Props<Question>) => {
  const { currentQuestion } = props;
  const [drawn, setDrawn] = useState({ currentQuestion, count: 0 });
  if (drawn.currentQuestion !== currentQuestion) {
    setDrawn({ currentQuestion, count: drawn.count + 1 });
  }
  // The same question may come again: its page would still show the last result.
  return <QuestionWebView key={drawn.count} {...props} render={practicePage} />;
};
export const TestQuestionWebView = <Question extends DataStandard>(props: Props<Question>) => (
  <QuestionWebView {...props} render={testPage} />
);
export const HomeworkQuestionWebView = <Question extends DataStandard>(props: Props<Question>) => (
  <QuestionWebView {...props} render={homeworkPage} />
);
export const TestResultWebView = <Question extends DataStandard>(props: Props<Question>) => (
  <QuestionWebView {...props} render={resultPage} />
);
