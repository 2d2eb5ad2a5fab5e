import { Image, StyleSheet, Text, View } from 'react-native';
import { isIpad, SCREEN_WIDTH } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { appColors, COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { LinearProgress } from '@/shared/widgets/LinearProgress';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { TestConfigItem } from '@/store/test/types';

type Props = {
  item: TestConfigItem;
  /** Contests don't count how often somebody has practised. */
  hidesAttempts: boolean;
  onPress: () => void;
};

export const CompetitionTestRow = ({ item, hidesAttempts, onPress }: Props) => {
  const { title, duration, totalAgain = 0 } = item;
  const colors = useColors();
  const small = [styles.small, { color: colors.textDescription }];
  return (
    <RippleTouchable
      aria-label={title}
      color={appColors.examTinColor}
      onPress={onPress}
      style={[styles.card, { borderColor: colors.textDescription }]}
    >
      <Image source={images.icon_test_subject} />
      <View>
        <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <LinearProgress progress={totalAgain} widthProps={BAR_WIDTH} />
        <View style={styles.foot}>
          {!hidesAttempts && (
            <Text style={small}>
              Lần kiểm tra thứ <Text style={styles.count}>{totalAgain}</Text>
            </Text>
          )}
          {Boolean(duration) && (
            <View style={styles.time}>
              <Image source={images.icon_clocks} style={{ tintColor: colors.textDescription }} />
              <Text style={small}>{duration} phút</Text>
            </View>
          )}
        </View>
      </View>
    </RippleTouchable>
  );
};

const BAR_WIDTH = SCREEN_WIDTH * (isIpad() ? 0.7 : 0.6);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 12,
    marginHorizontal: 15,
    padding: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    overflow: 'hidden',
  },
  title: { width: BAR_WIDTH, ...textStyle('bold', RFFonsize(15)) },
  foot: { width: BAR_WIDTH, flexDirection: 'row', alignItems: 'center' },
  small: textStyle('regular', RFFonsize(13)),
  count: { color: COLORS.GREEN },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' },
});
