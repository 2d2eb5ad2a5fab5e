import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';

/** A spinner over its parent. */
export const Loading = ({ loading = false }: { loading?: boolean }) =>
  loading ? (
    <View style={styles.layer}>
      <ActivityIndicator aria-label="Đang tải" size="large" color={COLORS.FADE_BLUE} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
