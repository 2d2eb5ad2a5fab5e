/*
 * Draws the kids' header: a close button, a progress bar with a star riding on it, the percentage
 * and the sound switch. Progress comes from the store through `useCompletion`, so of the header's
 * props only `goBack` is used.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '@/shared/theme/editions';
import { PercentProgressBar } from '@/shared/widgets/PercentProgressBar';
import { KidsBand } from '../../shared/HeaderBand';
import { HeaderButton } from '../../shared/HeaderButton';
import type { PracticeHeaderProps } from '../PracticeHeader';
import { Percentage, SpeakerButton, useCompletion } from './parts';

/**
 * Height kept free for the star, which is placed absolutely and so adds none; the bar itself is
 * only 10 high.
 */
const STAR = 28;

export const HeaderPracticeKids = ({ goBack }: PracticeHeaderProps) => {
  const { width } = useWindowDimensions();
  const percent = useCompletion();
  // Bar and star share this length. On a screen 400 wide it is 240, which puts the star at 110 for
  // 50% and at 220 for 100%, 20 before the end. At 0% the bar is given 1, while star and number
  // stay at 0.
  const length = 0.6 * width;
  return (
    <KidsBand>
      <View style={styles.row}>
        <HeaderButton
          label="Đóng"
          picture={require('@/modules/assets/icons/icon_close.png')}
          onPress={goBack}
        />
        <View style={styles.progress}>
          <View style={styles.track}>
            <PercentProgressBar
              widthProps={length}
              height={10}
              progress={percent || 1}
              color={Colors.kids.colorSuccess}
            />
            <Image
              source={require('@/modules/assets/images/kids/icon_star_progress.png')}
              style={[styles.star, { left: ((length - 20) * percent) / 100 }]}
            />
          </View>
          <Percentage value={percent} color="#fff" />
        </View>
        <SpeakerButton on={require('@/modules/assets/icons/audio_on_kids.png')} />
      </View>
    </KidsBand>
  );
};

const styles = StyleSheet.create({
  row: {
    marginVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { height: STAR, justifyContent: 'center' },
  star: { position: 'absolute' },
});
