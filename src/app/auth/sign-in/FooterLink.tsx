import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { RFFonsize } from '@/shared/theme/sizing';

type Props = {
  title?: string;
  link: string;
  onPress: () => void;
  style?: StyleProp<TextStyle>;
};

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
  title: { color: '#C4C4C4', fontFamily: 'Nunito-Regular', fontSize: RFFonsize(14) },
  link: { color: '#fff', fontFamily: 'Nunito-Bold', fontSize: RFFonsize(14) },
});
