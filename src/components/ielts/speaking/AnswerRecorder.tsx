/*
 * Switches between two faces for one question: a microphone with a countdown while there is no
 * take, and a player with Submit and Again once there is one. Nothing is stored here; phase and
 * take are asked from answers on each render, and the presses go back to it under the same stepId.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { SpeakingAIQuestion } from '@/store/ielts-practice/types';
import { AudioPlayerCustomize } from '../player/AudioPlayerCustomize';
import { AnswerCountdown } from './AnswerCountdown';
import { PulseRings } from './PulseRings';
import type { SpokenAnswers } from './spokenAnswers';

type Props = { stepId: string; question: SpeakingAIQuestion; answers: SpokenAnswers };

/**
 * One button both starts and stops, as toggle is called in either phase. The rings and the
 * countdown hang on the same flag, so they begin and end with the recording. Reaching zero in the
 * countdown does not call toggle.
 */
const Microphone = ({ stepId, question, answers }: Props) => {
  // Any phase other than 'recording' is drawn as ready to record.
  const isRecording = answers.phaseOf(stepId) === 'recording';
  return (
    <>
      <RippleTouchable
        color="#ccc"
        aria-label={isRecording ? 'Stop recording' : 'Record'}
        onPress={() => answers.toggle(stepId)}
      >
        <View style={styles.disc}>
          {isRecording && <PulseRings />}
          <Icon name="microphone" size={30} color={COLORS.DARK_BLUE} />
        </View>
      </RippleTouchable>
      <AnswerCountdown playing={isRecording} time={question.timeAnswerLimit} />
    </>
  );
};

/** Records, listens, records again, sends. */
export const AnswerRecorder = ({ stepId, question, answers }: Props) => {
  // The take alone decides which face is shown. Again has to make takeOf give nothing for this
  // step before the microphone can come back.
  const take = answers.takeOf(stepId);
  if (!take) {
    return (
      <View style={styles.recorder}>
        <Microphone stepId={stepId} question={question} answers={answers} />
      </View>
    );
  }
  // The colour comes last in the array, added to the shape that both buttons share.
  const button = (color: string) => [styles.button, { backgroundColor: color }];
  return (
    <View style={styles.recorder}>
      <AudioPlayerCustomize source={take.uri} />
      <View style={styles.buttons}>
        <Pressable
          role="button"
          aria-label="Submit"
          aria-busy={take.isSending}
          hitSlop={5}
          onPress={() => void answers.send(stepId, question)}
          style={button('#28a745')}
        >
          {take.isSending ? (
            <ActivityIndicator size="small" color={COLORS._C4C4C4} />
          ) : (
            <Text style={styles.label}>Submit</Text>
          )}
        </Pressable>
        <Pressable
          role="button"
          hitSlop={5}
          onPress={() => answers.again(stepId)}
          style={button('#003d7e')}
        >
          <Text style={styles.label}>Again</Text>
        </Pressable>
      </View>
    </View>
  );
};

/**
 * The disc is 70 wide and a ring from PulseRings 80, so at full scale the ring is 5 points larger
 * on every side. The disc's radius must stay half its width to keep it round.
 */
const styles = StyleSheet.create({
  recorder: { alignItems: 'center', gap: 10 },
  disc: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    backgroundColor: COLORS.PALE_BLUE,
  },
  buttons: { flexDirection: 'row', gap: 16 },
  button: {
    width: 80,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
  },
  label: textStyle('bold', 14, COLORS.WHITE),
});
