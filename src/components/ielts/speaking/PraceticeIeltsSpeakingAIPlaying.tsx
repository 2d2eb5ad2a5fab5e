/*
 * Lets the pupil go through the questions of a part and answer each by voice. useSpeakingQuestion
 * gives the current question and the way to change it, and useSpokenAnswers holds the recordings
 * under the stepId. The status then decides whether the recorder or the completion mark stands
 * below the question.
 */
import { StyleSheet } from 'react-native';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { useAppSelector } from '@/store/hooks';
import { AnswerRecorder } from './AnswerRecorder';
import { Completion } from './Completion';
import { QuestionListPlaying } from './QuestionListPlaying';
import { EQuestionStatus } from './rules';
import { SpeakingQuestionView } from './SpeakingQuestionView';
import { SpeakingScreen } from './SpeakingScreen';
import { useSpeakingQuestion } from './useSpeakingQuestion';
import { useSpokenAnswers } from './useSpokenAnswers';

/** The questions of one part, answered by speaking. */
export const PraceticeIeltsSpeakingAIPlaying = ({
  route,
}: IeltsScreenProps<'PraceticeIeltsSpeakingAIPlaying'>) => {
  const { stepIndex, questionData } = route.params;
  // Comes before the answers, which need the stepId of the question now shown.
  const view = useSpeakingQuestion(questionData, stepIndex);
  const { current, stepId, question, changeQuestion } = view;
  const answers = useSpokenAnswers(route.params, stepId);
  const answered = useAppSelector(state => state.newIeltsReducer.answeredSpeakingAI);
  const status = stepId && answered.includes(stepId) ? EQuestionStatus.DONE : question?.status;

  // The recorder and the mark are keyed by stepId, so a change of question mounts a new one and
  // its entrance plays again. The suffix "done" keeps the two keys apart.
  return (
    <SpeakingScreen>
      <QuestionListPlaying
        currentIndex={current}
        numberOfQuestion={questionData.length}
        changeQuestion={changeQuestion}
      />
      <SpeakingQuestionView view={view} isRecording={answers.isRecording()}>
        {stepId && question && status === EQuestionStatus.TODO && (
          <ZoomAnim key={stepId} delay={200} style={styles.recorder}>
            <AnswerRecorder stepId={stepId} question={question} answers={answers} />
          </ZoomAnim>
        )}
        {status === EQuestionStatus.DONE && (
          <ZoomAnim key={`${stepId} done`} style={styles.recorder}>
            <Completion />
          </ZoomAnim>
        )}
      </SpeakingQuestionView>
    </SpeakingScreen>
  );
};

const styles = StyleSheet.create({ recorder: { alignItems: 'center', paddingTop: 10 } });
