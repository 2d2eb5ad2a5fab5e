import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { textStyle } from '@/shared/theme/text';

const TINT = 'rgba(109, 127, 179, 1)';

/** `onReload` for a list that may be empty only because its request failed. */
export const NoData = ({ onReload }: { onReload?: () => void }) => (
  <View style={styles.box}>
    <Image source={require('@/asserts/icon/icon_empty.png')} style={styles.picture} />
    <Text style={styles.text}>Hiện tại không có dữ liệu</Text>
    {onReload && (
      <Pressable role="button" hitSlop={12} onPress={onReload}>
        <Text style={[styles.text, styles.reload]}>Tải lại dữ liệu</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingVertical: 20 },
  picture: { tintColor: TINT },
  text: { marginTop: 8, ...textStyle('regular', 14, TINT) },
  reload: { ...textStyle('bold'), textDecorationLine: 'underline' },
});
