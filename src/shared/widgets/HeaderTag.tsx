import { StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

/** The outlined word at the left of a player's header: what kind of work it is. */
export const HeaderTag = ({ tag }: { tag?: string }) =>
  tag ? (
    <View style={styles.box}>
      <Text style={styles.text}>{tag}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    marginRight: 5,
    paddingHorizontal: 5,
    borderWidth: 0.5,
    borderRadius: 3,
    borderColor: COLORS.WHITE,
  },
  text: { ...textStyle('regular', RFFonsize(12), COLORS.WHITE), textTransform: 'uppercase' },
});
