/**
 * A player's question in its web view. Answers stay with their question:
 * - A handler gets the question whose page speaks: another one may be on screen already.
 * - A text box reports when it is left, and now and then before. Await `flush` before an answer is sent,
 *   a question changed or work handed in.
 * - Saving an answer must not give `currentQuestion` a new identity: its page would be drawn anew,
 *   without what was typed.
 */
import {
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { TypeMarking } from '@/shared/constants/enums';
import type { TypeApp } from '@/shared/constants/playerEnums';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { useSteady } from '@/shared/hooks/useSteady';
import { decodeCommand, decodeEvent } from '@/shared/messages/codec';
import { PAGE_SHOWN } from '@/shared/pages/shown';
import { useFlush } from '@/shared/pages/useFlush';
import { COLORS } from '@/shared/theme/colors';
import type { MockExamQuestionEntry } from '@/store/mock-exam/types';
import {
  type DataStandard,
  decodeExamEvent,
  type ExamPageEvents,
  isViewOnly,
  type QuestionPageEvents,
  renderHtml,
  renderMathJaxSchoolOnline,
  renderMockExamWaitingPage,
  renderTestResult,
  renderWaitingPage,
  type SendAnswerPayload,
  TAKE_DOCUMENT,
  WebViewType,
} from '../../question-page';
import { useQuestionPages } from './useQuestionPages';

/** What a player does at the messages that it knows; it never hears of others. */
export type PageHandlers<
  Question extends DataStandard = DataStandard,
  Events extends object = QuestionPageEvents,
> = {
  [Key in keyof Events]?: (
    /** Absent where the page sent none, or nothing readable. */
    value: Events[Key] | undefined,
    /** The question whose page speaks: it may have left the screen since. */
    question: Question,
  ) => void;
};

export type QuestionPageHandle = Pick<WebViewHandle, 'postMessage' | 'injectJavaScript'> & {
  /** Resolves once the page has reported whatever is still being typed. */
  flush(): Promise<void>;
};

type Props<Question extends DataStandard, Events extends object = QuestionPageEvents> = {
  ref?: Ref<QuestionPageHandle>;
  /** None yet, or none any more: a page gets ready for it meanwhile. */
  currentQuestion: Question | null | undefined;
  /** The list of questions tells that one of them is written in an editor. */
  expectsEssay?: boolean;
  /** Its sounds and films may start without a touch. */
  autoplay?: boolean;
  typeApp: TypeApp;
  /** The question can be seen. */
  onDrawn?: () => void;
  on?: PageHandlers<Question, Events>;
  /** Runs before each of them, and at messages that the player doesn't know. */
  onMessage?: () => void;
  /**
   * What the question's answer is by now, for a page that has to begin again; where it isn't given,
   * what the page itself reported last.
   */
  answerTo?: (question: Question) => Answer;
};

type Answer = Pick<DataStandard, 'userOptionId' | 'userOptionText' | 'linkAnswer' | 'imageAnswer'>;

type Render<Question = DataStandard> = (question: Question, typeApp: TypeApp) => string;

/** The pages of a player, and the language that they speak. */
type Pages<Question> = {
  render: Render<Question>;
  /** Without a question. */
  renderWaiting?: typeof renderWaitingPage;
  decode?: typeof decodeEvent;
};

type PageProps<Question extends DataStandard, Events extends object> = Omit<
  Props<Question, Events>,
  'currentQuestion' | 'onDrawn'
> &
  Pages<Question> & {
    /** None yet: the page gets ready for it. */
    question: Question | undefined;
    /** What the page of an earlier question still says is nobody's answer. */
    isCurrent: boolean;
    /** Another page is still, or already, the one that the pupil sees. */
    isCovered: boolean;
    /** The next question is drawn under it. */
    isOver: boolean;
    onShown: () => void;
    onLost: () => void;
  };

/** What these have changed stays in sight: a page that has to begin again must hear them again. */
const LASTING = ['LockAnswer', 'ShowAnswer', 'ToggleExpain', 'BookMark', 'ReViewLate'];

/** One question's web view. What another one still says can't be taken for an answer to this one. */
const Page = <Question extends DataStandard, Events extends object>({
  ref,
  question,
  typeApp,
  on,
  onMessage,
  answerTo,
  render,
  renderWaiting = renderWaitingPage,
  decode = decodeEvent,
  expectsEssay,
  autoplay,
  isCurrent,
  isCovered,
  isOver,
  onShown,
  onLost,
}: PageProps<Question, Events>) => {
  const view = useRef<WebViewHandle>(null);
  const isShown = useRef(false);
  const { flush, isAnswer } = useFlush(view, isShown);
  /** What was answered last, for a page that has to begin again. */
  const latest = useRef<Answer>(undefined);
  const [restored, setRestored] = useState<Answer>();
  /** The document that the page waited in. */
  const [shell, setShell] = useState(() => (question ? undefined : renderWaiting(expectsEssay)));
  const [isReady, setReady] = useState(false);
  const document = useMemo(
    () => question && render({ ...question, ...restored }, typeApp),
    [render, question, restored, typeApp],
  );
  const html = shell ?? document ?? '';
  const source = useMemo(() => ({ html, baseUrl: BASE_URL_WEB }), [html]);

  /** Meant for a question that hasn't been put in yet, or is being drawn again. */
  const early = useRef<string[]>([]);
  const isPutIn = !shell || (isReady && question !== undefined);
  const isRestarting = useRef(false);
  /** The newest of each kind, in their order. */
  const lasting = useRef(new Map<string, string>());
  const tellEarly = useSteady(() => {
    for (const text of early.current.splice(0)) view.current?.postMessage(text);
  });

  const tell = (text: string) => {
    const { key } = decodeCommand(text);
    if (LASTING.includes(key)) {
      lasting.current.delete(key);
      lasting.current.set(key, text);
    }
    if (isPutIn && !isRestarting.current) view.current?.postMessage(text);
    else early.current.push(text);
  };

  useLayoutEffect(() => {
    // A question that comes before waits as well: to begin anew would take longer.
    if (!shell || !isReady || !document) return;
    view.current?.hand(document, TAKE_DOCUMENT);
    tellEarly();
  }, [shell, isReady, document, tellEarly]);

  useImperativeHandle(ref, () => ({
    postMessage: tell,
    injectJavaScript: script => view.current?.injectJavaScript(script),
    flush,
  }));

  const receive = ({ nativeEvent: { data } }: { nativeEvent: { data: string } }) => {
    if (data === PAGE_SHOWN) {
      if (shell && !isReady) return setReady(true);
      isShown.current = true;
      isRestarting.current = false;
      tellEarly();
      return onShown();
    }
    if (isAnswer(data) || !question || !isCurrent) return;
    onMessage?.();
    const { key, value } = decode(data);
    if (key === 'SendAnswer' && value) {
      const { dataOptionId, dataOptionText, linkAnswer } = value as SendAnswerPayload;
      latest.current = { userOptionId: dataOptionId, userOptionText: dataOptionText, linkAnswer };
    }
    const handler = on?.[key as keyof Events];
    (handler as ((value: unknown, question: Question) => void) | undefined)?.(value, question);
  };

  const restart = () => {
    isShown.current = false;
    onLost();
    // The last question's page goes anyway.
    if (!question || !isCurrent) return;
    if (isPutIn && !isRestarting.current) early.current = [...lasting.current.values()];
    isRestarting.current = true;
    setShell(undefined);
    setRestored(answerTo ? answerTo(question) : latest.current);
  };

  return (
    <View
      style={[StyleSheet.absoluteFill, styles.page, isOver && styles.over]}
      pointerEvents={isCovered ? 'none' : 'auto'}
      aria-hidden={isCovered}
    >
      <WebView
        ref={view}
        source={source}
        onMessage={receive}
        onRestart={restart}
        showsVerticalScrollIndicator={false}
        autoplay={autoplay}
        inert={isCovered}
        testID={question ? 'question-page' : 'waiting-page'}
      />
    </View>
  );
};

const QuestionWebView = <
  Question extends DataStandard,
  Events extends object = QuestionPageEvents,
>({
  ref,
  currentQuestion,
  expectsEssay = false,
  onDrawn,
  ...props
}: Props<Question, Events> & Pages<Question>) => {
  const current = currentQuestion ?? undefined;
  const { pages, isDrawn, show, lose } = useQuestionPages(current, expectsEssay);
  const tell = useSteady(() => onDrawn?.());
  useEffect(() => {
    if (current && isDrawn) tell();
  }, [current, isDrawn, tell]);
  return (
    <View style={styles.pages}>
      {pages.map(({ id, question }, index) => {
        const isCurrent = question !== undefined && question === current;
        return (
          <Page
            key={id}
            {...props}
            ref={isCurrent ? ref : undefined}
            question={question}
            expectsEssay={expectsEssay}
            isCurrent={isCurrent}
            isCovered={!isCurrent || (!isDrawn && index < pages.length - 1)}
            isOver={isDrawn && question !== undefined && !isCurrent}
            onShown={() => show(id)}
            onLost={() => lose(id)}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  pages: { flex: 1 },
  page: { backgroundColor: COLORS.WHITE },
  over: { opacity: 0 },
});

const practicePage: Render = (question, typeApp) =>
  renderHtml(question, typeApp, { isPractice: true, webViewType: WebViewType.Default });
const testPage: Render = (question, typeApp) =>
  renderHtml(question, typeApp, { isPractice: false, webViewType: WebViewType.Default });
const homeworkPage: Render = (question, typeApp) =>
  renderHtml(question, typeApp, { isPractice: false, webViewType: WebViewType.Assigment });
const examPage =
  (typeMarking?: number): Render =>
  (question, typeApp) =>
    renderHtml(question, typeApp, {
      isPractice: true,
      webViewType: WebViewType.School,
      typeMarking,
    });
const openExam = examPage();
const examToRead = examPage(TypeMarking.onlyView);
const resultPage: Render = (question, typeApp) => renderTestResult(question, typeApp);
const homeworkResultPage: Render = (question, typeApp) =>
  renderTestResult(question, typeApp, { isPractice: false, webViewType: WebViewType.Assigment });

const examResultPage: Render = (question, typeApp) =>
  renderTestResult(question, typeApp, { isPractice: false, webViewType: WebViewType.School });

/** These draw a page anew only for another question or edition. Handlers may change freely. */
export const PracticeQuestionWebView = <Question extends DataStandard>(props: Props<Question>) => (
  <QuestionWebView {...props} render={practicePage} />
);
export const TestQuestionWebView = <Question extends DataStandard>(props: Props<Question>) => (
  <QuestionWebView {...props} render={testPage} />
);
export const HomeworkQuestionWebView = <Question extends DataStandard>(props: Props<Question>) => (
  <QuestionWebView {...props} render={homeworkPage} />
);
/** With `typeMarking` 3 the exam can only be read. */
export const ExamQuestionWebView = <Question extends DataStandard>({
  typeMarking,
  ...props
}: Props<Question> & { typeMarking: number | undefined }) => (
  <QuestionWebView {...props} autoplay render={isViewOnly(typeMarking) ? examToRead : openExam} />
);
export const TestResultWebView = <Question extends DataStandard>(props: Props<Question>) => (
  <QuestionWebView {...props} render={resultPage} />
);
export const HomeworkResultWebView = <Question extends DataStandard>(props: Props<Question>) => (
  <QuestionWebView {...props} render={homeworkResultPage} />
);
export const ExamResultWebView = <Question extends DataStandard>(props: Props<Question>) => (
  <QuestionWebView {...props} render={examResultPage} />
);

/** A question of a mock exam, with what its group shares and the answer that it is opened with. */
export type MockExamPageQuestion = DataStandard & { entry: MockExamQuestionEntry };

/** Of whatever the pupil has chosen. */
export const MOCK_EXAM_COLOR = 'rgba(43, 65, 130, 1)';

const mockExamPage = ({ entry, index = 1, ...saved }: MockExamPageQuestion) => {
  const { dataStandard: question, contentHtml } = entry;
  const answer = {
    dataOptionId: saved.userOptionId,
    dataOptionText: saved.userOptionText,
    imageAnswer: saved.imageAnswer,
  };
  return renderMathJaxSchoolOnline(
    question,
    'TOAN',
    index,
    false,
    question.content,
    contentHtml,
    2,
    index,
    answer,
    null,
    false,
    MOCK_EXAM_COLOR,
  );
};

export const MockExamQuestionWebView = (props: Props<MockExamPageQuestion, ExamPageEvents>) => (
  <QuestionWebView
    {...props}
    render={mockExamPage}
    renderWaiting={renderMockExamWaitingPage}
    decode={decodeExamEvent}
  />
);
