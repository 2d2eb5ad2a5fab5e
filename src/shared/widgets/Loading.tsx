import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** A spinner over its parent. */
export const Loading = ({ loading = false }: { loading?: boolean }) =>
  loading ? (
    <View style={styles.layer}>
      <ActivityIndicator aria-label="Đang tải" size="large" color="#2B4182" />
    </View>
  ) : null;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
