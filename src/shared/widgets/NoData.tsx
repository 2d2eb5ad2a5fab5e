import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { textStyle } from '@/shared/theme/text';

const TINT = 'rgba(109, 127, 179, 1)';

type Props = { text?: string; color?: string; onReload?: () => void };

/** Stands under what is said of an empty list where its request may have failed. */
export const ReloadLink = ({ onReload }: { onReload: () => void }) => (
  <Pressable role="button" hitSlop={12} onPress={onReload}>
    <Text style={[styles.text, styles.reload]}>Tải lại dữ liệu</Text>
  </Pressable>
);

const Notice = ({ text, color = TINT, onReload }: Props) => (
  <View style={styles.box}>
    <Image source={require('@/asserts/icon/icon_empty.png')} style={styles.picture} />
    <Text style={[styles.text, { color }]}>{text}</Text>
    {onReload && <ReloadLink onReload={onReload} />}
  </View>
);

/** An empty list. `onReload` where nobody can tell whether its request failed. */
export const NoData = ({ text = 'Hiện tại không có dữ liệu', ...props }: Props) => (
  <Notice text={text} {...props} />
);

/** A list that didn't come: the pupil mustn't take it for an empty one. */
export const LoadFailed = ({ onReload }: { onReload: () => void }) => (
  <Notice text="Không tải được dữ liệu" onReload={onReload} />
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingVertical: 20 },
  picture: { tintColor: TINT },
  text: { marginTop: 8, ...textStyle('regular', 14, TINT) },
  reload: { ...textStyle('bold'), textDecorationLine: 'underline' },
});
