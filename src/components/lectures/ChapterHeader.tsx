import { StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

type Props = {
  title: string;
  isExpanded: boolean;
  /** The lesson to go on with, where it is in this chapter. */
  next?: string;
};

export const ChapterHeader = ({ title, isExpanded, next }: Props) => (
  <View style={[styles.card, isExpanded && styles.expanded]}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {next && !isExpanded && (
      <Text numberOfLines={1} style={styles.next}>
        Học tiếp: {next}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    minHeight: 52,
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: COLORS.WHITE,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  expanded: { borderStyle: 'dashed', borderColor: COLORS.DARK_BLUE },
  title: textStyle('bold', 15, COLORS.DARK_BLUE),
  next: textStyle('regular', 13, COLORS.DARK_CYAN),
});
