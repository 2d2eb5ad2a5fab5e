import { StyleSheet, Text } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { sectionFontSize } from '@/shared/theme/sectionSizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

/** Ends a section that shows only some of its entries. */
export const MorePill = ({ onPress }: { onPress: () => void }) => {
  const { text } = useColors();
  return (
    <RippleTouchable onPress={onPress} style={[styles.pill, { borderColor: text }]}>
      <Text style={[styles.text, { color: text }]}>Xem tất cả</Text>
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    marginTop: 16,
    paddingHorizontal: 28,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 22,
    overflow: 'hidden',
  },
  text: textStyle('bold', sectionFontSize(12)),
});
