import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

type Props = {
  title: ReactNode;
  closePicture: ImageSourcePropType;
  onClose: () => void;
  /** Left of the title. */
  sign?: ImageSourcePropType;
};

/** The top of a modal that fills the screen. */
export const PageHead = ({ title, closePicture, onClose, sign }: Props) => (
  <View style={styles.head}>
    <View style={styles.side}>{sign && <Image source={sign} style={styles.sign} />}</View>
    <Text role="heading" numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    <Pressable role="button" aria-label="Đóng" onPress={onClose} style={styles.side}>
      <Image source={closePicture} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  side: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  sign: { width: 26, height: 26, resizeMode: 'contain' },
  title: { flex: 1, textAlign: 'center', ...textStyle('bold', 18, COLORS.TEXT) },
});
