import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, Text } from 'react-native';
import { toogleAudioStatusChange } from '@/store/audio/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { HeaderButton } from '../../shared/HeaderButton';

const soundsOn = require('@/modules/assets/icons/audio_on.png');
const soundsOff = require('@/modules/assets/icons/audio_off.png');

/** Praise and comfort after an answer, on or off for the whole app. */
export const SpeakerButton = ({ on = soundsOn }: { on?: ImageSourcePropType }) => {
  const isOn = useAppSelector(state => state.audio.audioStatus);
  const dispatch = useAppDispatch();
  return (
    <HeaderButton
      label={isOn ? 'Tắt âm thanh' : 'Bật âm thanh'}
      picture={isOn ? on : soundsOff}
      onPress={() => dispatch(toogleAudioStatusChange({ audioStatus: true }))}
    />
  );
};

/** How much of the practice is done: by the last answer, or by the question until there is one. */
export const useCompletion = (): number => {
  const { sendAnswerData, currentQuestion } = useAppSelector(state => state.practicePlaying);
  const [last, setLast] = useState(currentQuestion);
  // Between two questions there may be none: the bar stays where it was.
  if (currentQuestion && currentQuestion !== last) setLast(currentQuestion);
  return sendAnswerData?.percentComplete ?? last?.percentComplete ?? 0;
};

export const Percentage = ({ value, color }: { value: number; color: string }) => (
  <Text style={[styles.percentage, { color }]}>{`${value}%`}</Text>
);

const styles = StyleSheet.create({
  percentage: { minWidth: 40, textAlign: 'right', fontFamily: 'Nunito-Bold', fontSize: 14 },
});
