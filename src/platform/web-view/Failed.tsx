import { Pressable, StyleSheet, Text, View } from 'react-native';

type Props = { text?: string; button?: string; onPress: () => void };

/** In the place of a page of others that didn't come. */
export const Failed = ({
  text = 'Không tải được dữ liệu',
  button = 'Tải lại dữ liệu',
  onPress,
}: Props) => (
  <View style={styles.whole}>
    <Text style={styles.text}>{text}</Text>
    <Pressable role="button" hitSlop={12} onPress={onPress}>
      <Text style={[styles.text, styles.reload]}>{button}</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  whole: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: '#fff',
  },
  text: { fontSize: 14, color: '#6d7fb3' },
  reload: { fontWeight: 'bold', textDecorationLine: 'underline' },
});
