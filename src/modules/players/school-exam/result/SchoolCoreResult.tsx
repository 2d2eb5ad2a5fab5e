import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { Routes } from '@/shared/navigation/routes';
import { COLORS } from '@/shared/theme/colors';
import { ErrorMessage } from '@/shared/widgets/ErrorMessage';
import { ImageZoom, type ImageZoomHandle } from '@/shared/widgets/ImageZoom';
import { getExamTestInfoRequest } from '@/store/exam-playing/slice';
import { resultQuestions } from '@/store/exam-result/questions';
import {
  getExamDetailDoneRequest,
  resetExamTestAction,
  selectCurrentQuestion,
} from '@/store/exam-result/slice';
import type { ExamResultQuestion } from '@/store/exam-result/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useAsk, useOwnSlice } from '../../shared/playerHooks';
import { type StripCell, sectionBar } from '../../shared/QuestionStrip';
import { ExamResultWebView, type PageHandlers } from '../../shared/QuestionWebView';
import { ResultFrame } from '../../shared/ResultFrame';
import { Message } from './Message';
import { ResultHeader } from './ResultHeader';

const MARKS: { [rightAnswer: string]: string | undefined } = {
  true: COLORS.LIME,
  false: COLORS.CRIMSON,
};

const cellOf = (question: ExamResultQuestion): StripCell => {
  const { stepId = '', rightAnswer, indexSection, isActive = false } = question;
  return {
    stepId,
    color: COLORS.WHITE,
    backgroundColor: MARKS[String(rightAnswer)] ?? COLORS.UNMARKED,
    isCurrent: isActive,
    hasLightDot: isActive,
    bar: sectionBar(indexSection),
  };
};

type Props = { route: { params: Routes['SchoolCoreResult'] } };

/** A marked test of a school exam. While it is being marked, the screen looks again by itself. */
export const SchoolCoreResult = ({ route }: Props) => {
  const { testId, typeApp } = route.params;
  const token = useAppSelector(state => state.auth.token);
  const { examTestInfo, questions, currentQuestion, message } = useAppSelector(
    state => state.examResult,
  );
  const problem = useAppSelector(state => state.examPlaying.error);
  const dispatch = useAppDispatch();
  const ask = useAsk();
  const pictures = useRef<ImageZoomHandle>(null);
  useOwnSlice('examResult', resetExamTestAction);

  const { state, isBusy, reload } = useLoaded(testId, async () => {
    const { urlDone } = await ask(getExamTestInfoRequest, { token, testId });
    const file = await ask(getExamDetailDoneRequest, { token, urlDone });
    dispatch(selectCurrentQuestion({ stepId: resultQuestions(file)[0]?.stepId, index: 0 }));
  });

  const on: PageHandlers<ExamResultQuestion> = {
    PreviewImage: value => {
      if (value?.images) pictures.current?.show(value.images.split(','), Number(value.index));
    },
  };

  const isShown = state === 'shown' && !isBusy;
  return (
    <>
      <ResultFrame
        typeApp={typeApp}
        header={
          <ResultHeader
            typeApp={typeApp}
            title={examTestInfo?.title}
            score={isShown ? examTestInfo?.totalScore : undefined}
          />
        }
        isBusy={isBusy}
        questions={isShown ? questions : []}
        currentQuestion={currentQuestion}
        Page={ExamResultWebView}
        on={on}
        cellOf={cellOf}
        onSelect={choice => dispatch(selectCurrentQuestion(choice))}
      >
        {state === 'failed' && !isBusy && (
          <View style={styles.notice}>
            {message ? (
              <Message
                title="Hệ thống đang chấm bài ..."
                message={message}
                onCountdownEnd={reload}
              />
            ) : (
              <ErrorMessage message={problem} onPress={reload} />
            )}
          </View>
        )}
      </ResultFrame>
      <ImageZoom ref={pictures} />
    </>
  );
};

const styles = StyleSheet.create({
  notice: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE },
});
