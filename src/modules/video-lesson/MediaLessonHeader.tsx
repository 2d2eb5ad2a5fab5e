import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import type { WithGoBack } from '@/shared/widgets/MainHeader';

type Props = {
  title?: string;
  /** Of the arrow and the title. */
  color?: string;
  backgroundColor?: string;
  navigation?: WithGoBack;
  /** Replaces the navigation's back step. */
  goBack?: () => void;
  /** Of the title. */
  leftTitle?: StyleProp<TextStyle>;
};

export const MediaLessonHeader = ({
  title,
  color = COLORS.WHITE,
  backgroundColor,
  navigation,
  goBack = () => navigation?.goBack(),
  leftTitle,
}: Props) => (
  <View style={[styles.bar, { backgroundColor }]}>
    <Pressable role="button" aria-label="Quay lại" hitSlop={10} onPress={goBack}>
      <Icon name="arrow-left" size={24} color={color} />
    </Pressable>
    <Text role="heading" numberOfLines={1} style={[styles.title, { color }, leftTitle]}>
      {title}
    </Text>
    <View style={styles.slot} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 15,
  },
  title: { flex: 1, ...textStyle('bold', 16), textAlign: 'center' },
  slot: { width: 24, height: 24 },
});
