/*
 * Lays out the children's header: a close button, a star progress bar and the speaker button on a
 * coloured band. No progress value is passed to the bar from here, and the title and time props go
 * unused.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { Colors } from '@/shared/theme/editions';
import { KidsBand } from '../../shared/HeaderBand';
import { HeaderButton } from '../../shared/HeaderButton';
import type { PracticeHeaderProps } from '../types';
import { SpeakerButton, StarProgress } from './parts';

export const HeaderPracticeKids = ({ goBack }: PracticeHeaderProps) => {
  // The hook renders again when the window changes size, so the bar follows a rotation.
  const { width } = useWindowDimensions();
  // In a window 390 wide the length is 234, and the road, 20 shorter, is 214.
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
          <StarProgress
            length={length}
            road={length - 20}
            star={require('@/modules/assets/images/kids/icon_star_progress.png')}
            height={10}
            color={Colors.kids.colorSuccess}
            textColor={COLORS.WHITE}
          />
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
});
