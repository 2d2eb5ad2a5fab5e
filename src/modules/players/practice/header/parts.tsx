import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { textStyle } from '@/shared/theme/text';
import { PercentProgressBar } from '@/shared/widgets/PercentProgressBar';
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
const useCompletion = (): number => {
  const { sendAnswerData, currentQuestion } = useAppSelector(state => state.practicePlaying);
  const [last, setLast] = useState(currentQuestion);
  // Between two questions there may be none: the bar stays where it was.
  if (currentQuestion && currentQuestion !== last) setLast(currentQuestion);
  return sendAnswerData?.percentComplete ?? last?.percentComplete ?? 0;
};

export const Percentage = ({ value, color }: { value: number; color: string }) => (
  <Text style={[styles.percentage, { color }]}>{`${value}%`}</Text>
);

type StarProgressProps = {
  /** The bar's, and how far the star rides: it may start before the bar and go beyond. */
  length: number;
  road: number;
  beyond?: number;
  /** Where the star stands at 0 %. */
  first?: number;
  star: ImageSourcePropType;
  height: number;
  color: string;
  unfilled?: string;
  textColor: string;
};

/** A star rides over the bar as the practice goes on. */
export const StarProgress = (props: StarProgressProps) => {
  const { length, road, beyond = 0, first = 0, star, height, color, unfilled, textColor } = props;
  const percent = useCompletion();
  return (
    <>
      <View style={[styles.track, { paddingHorizontal: beyond }]}>
        <PercentProgressBar
          widthProps={length}
          height={height}
          progress={percent || 1}
          color={color}
          progressUnfilledColor={unfilled}
        />
        <Image source={star} style={[styles.star, { left: (road * percent) / 100 || first }]} />
      </View>
      <Percentage value={percent} color={textColor} />
    </>
  );
};

const styles = StyleSheet.create({
  track: { height: 28, justifyContent: 'center' },
  star: { position: 'absolute' },
  percentage: { minWidth: 40, textAlign: 'right', ...textStyle('bold', 14) },
});
