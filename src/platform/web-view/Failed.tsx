import { Pressable, StyleSheet, Text, View } from 'react-native';

/** In the place of a page of others that didn't come. */
export const Failed = ({ onReload }: { onReload: () => void }) => (
  <View style={styles.whole}>
    <Text style={styles.text}>Không tải được dữ liệu</Text>
    <Pressable role="button" hitSlop={12} onPress={onReload}>
      <Text style={[styles.text, styles.reload]}>Tải lại dữ liệu</Text>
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
