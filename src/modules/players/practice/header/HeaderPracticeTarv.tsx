/*
 * Lays out the Tarv header of a practice in one row below the top inset: the way back, a pill with
 * the star bar and its percentage, and the sound switch. The sizes are worked out here from the
 * window's width; how far the practice has come is read from the store inside StarProgress, so no
 * progress is handed down.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isPad } from '@/platform/device-info';
import { COLORS } from '@/shared/theme/colors';
import { Colors } from '@/shared/theme/editions';
import { HeaderButton } from '../../shared/HeaderButton';
import type { PracticeHeaderProps } from '../types';
import { lightHeader } from './HeaderPracticeCorvane';
import { SpeakerButton, StarProgress } from './parts';

const STAR = 24;
/** How far the star's road goes past either end of the bar. */
const BEYOND = 20;

export const HeaderPracticeTarv = ({ goBack }: PracticeHeaderProps) => {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // With a width of 400 and no iPad the bar is 180 and the road 180 + 2 * 20 - 24 = 196. At 100 %
  // a star 24 wide thus ends flush with the padded track, 220 wide.
  const length = (isPad ? 0.75 : 0.45) * width;
  return (
    <View style={[lightHeader.row, { paddingTop: top + 10, paddingBottom: 10 }]}>
      <HeaderButton
        label="Quay lại"
        picture={require('@/modules/assets/images/tarv/chevron-left.png')}
        onPress={goBack}
      />
      <View style={styles.pill}>
        <StarProgress
          length={length}
          road={length + 2 * BEYOND - STAR}
          beyond={BEYOND}
          first={10}
          star={require('@/modules/assets/icons/rating-star-on.png')}
          height={8}
          color={Colors.tarv.colorSuccess}
          unfilled={COLORS.WHITE}
          textColor={Colors.tarv.colorPrimary}
        />
      </View>
      <SpeakerButton />
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 34,
    borderRadius: 17,
    backgroundColor: COLORS.SOFT_BLUE,
  },
});
