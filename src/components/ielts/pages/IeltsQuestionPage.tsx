import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { useFlush } from '@/shared/pages/useFlush';
import type {
  IeltsMaterial,
  IeltsQuestionStep,
  IeltsResultMaterial,
  IeltsStepAnswer,
  IeltsWrittenQuestion,
  IeltsWrittenResult,
} from '@/store/ielts-practice/types';
import { type IeltsAnswerChange, readAnswer } from './answerMessage';
import { listening, vocabulary } from './list';
import * as reading from './reading';
import * as results from './results';
import * as writing from './writing';

/** What each kind of page shows. */
export interface IeltsPageData {
  listening: IeltsQuestionStep[];
  vocabulary: IeltsQuestionStep[];
  /** Of a reading. Answered on the page itself only if `isAnsweredInPassage`. */
  passage: IeltsMaterial;
  /** One step of a reading. */
  question: IeltsQuestionStep;
  /** Writing and speaking. Never answered on the page. */
  writing: IeltsWrittenQuestion;
  /** Both once they were handed in. */
  marked: IeltsResultMaterial;
  essay: IeltsWrittenResult;
}

type Fill = (step: IeltsQuestionStep) => IeltsQuestionStep;

const BUILDERS: {
  [Kind in keyof IeltsPageData]: (data: IeltsPageData[Kind], fill: Fill) => string;
} = {
  listening: (steps, fill) => listening.htmlRenderContent(steps.map(fill)),
  vocabulary: (steps, fill) => vocabulary.htmlRenderContent(steps.map(fill)),
  passage: (material, fill) =>
    reading.htmlRenderContent({ ...material, data: (material.data ?? []).map(fill) }),
  question: (step, fill) => reading.htmlRenderQs(fill(step)),
  writing: writing.htmlRenderContent,
  marked: results.htmlRenderContentResult,
  essay: ({ userOptionText, explain }) =>
    writing.htmlRenderContentResult(userOptionText?.[0], explain),
};

const filler = (answers: readonly IeltsStepAnswer[] | undefined): Fill => {
  const saved = new Map(answers?.map(answer => [String(answer.stepId), answer.dataOptionText]));
  return step => ({ ...step, dataOptionText: saved.get(String(step.stepId)) });
};

export interface IeltsQuestionPageHandle {
  /** Takes the keyboard away; a gap that is being typed reports then. */
  closeModal(): void;
  /** To a question by its number from 0, on pages with all steps. */
  scrollToIndex(index: number): void;
  /** Resolves once the page has reported what was still being typed. */
  flush(): Promise<void>;
}

export interface IeltsQuestionPageProps<Kind extends keyof IeltsPageData> {
  ref?: Ref<IeltsQuestionPageHandle>;
  kind: Kind;
  /** The very record of the reply: another object is another page, and loads anew. */
  data: IeltsPageData[Kind];
  /** Put into the page when it is built. Later changes leave the page alone: give a `key` for that. */
  answers?: readonly IeltsStepAnswer[];
  onAnswer?: (change: IeltsAnswerChange) => void;
  onLoadEnd?: () => void;
  testID?: string;
}

export const IeltsQuestionPage = <Kind extends keyof IeltsPageData>({
  ref,
  kind,
  data,
  answers,
  onAnswer,
  onLoadEnd,
  testID = 'ielts-page',
}: IeltsQuestionPageProps<Kind>) => {
  const view = useRef<WebViewHandle>(null);
  const isThere = useRef(false);
  const { flush, isAnswer } = useFlush(view, isThere);
  // Phones short of memory end pages: the next one must hold what was answered meanwhile.
  const [round, setRound] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer must not rebuild its own page.
  const source = useMemo(
    () => ({ html: BUILDERS[kind](data, filler(answers)), baseUrl: BASE_URL_WEB }),
    [kind, data, round],
  );

  useImperativeHandle(
    ref,
    () => ({
      closeModal: () => view.current?.postMessage('closeModal'),
      scrollToIndex: index => view.current?.postMessage(`scrollToIndex-${index}`),
      flush,
    }),
    [flush],
  );

  return (
    <WebView
      ref={view}
      source={source}
      style={styles.page}
      showsVerticalScrollIndicator={false}
      onMessage={({ nativeEvent }) => {
        if (isAnswer(nativeEvent.data)) return;
        const change = readAnswer(nativeEvent.data);
        if (change) onAnswer?.(change);
      }}
      onLoadStart={() => {
        isThere.current = false;
      }}
      onLoadEnd={() => {
        isThere.current = true;
        onLoadEnd?.();
      }}
      onRestart={() => setRound(number => number + 1)}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#E0E5EF' } });
