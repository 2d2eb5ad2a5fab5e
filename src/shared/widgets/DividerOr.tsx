import { StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

/** "Or" between two roads in, for dark backgrounds. */
export const DividerOr = () => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text style={styles.word}>{' hoặc '}</Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  line: {
    width: '30%',
    height: 1,
    marginHorizontal: 5,
    borderRadius: 1,
    backgroundColor: COLORS.LINE_LIGHT,
  },
  word: textStyle('bold', RFFonsize(14), COLORS.WHITE),
});
