/*
 * Shows a centred line with an optional lead-in text and a link that can be pressed.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Props = {
  title?: string;
  link: string;
  onPress: () => void;
  /**
   * Applied after the link's own style, so it wins where both set a value; the title is not
   * affected.
   */
  style?: StyleProp<TextStyle>;
};

/**
 * Only the link reacts to a press. Its touch area reaches 12 beyond the text on each side, as the
 * text alone is a small target.
 */
export const FooterLink = ({ title, link, onPress, style }: Props) => (
  <View style={styles.row}>
    {title && <Text style={styles.title}>{title}</Text>}
    <Pressable role="link" hitSlop={12} onPress={onPress}>
      <Text style={[styles.link, style]}>{link}</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: 16,
    marginBottom: 30,
    zIndex: 10,
  },
  title: textStyle('regular', RFFonsize(14), COLORS._C4C4C4),
  link: textStyle('bold', RFFonsize(14), COLORS.WHITE),
});
