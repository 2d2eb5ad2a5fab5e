import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';

type Props = {
  loading: boolean;
  /** Lies over a page that comes bit by bit: what is there already can be used. */
  overPage?: boolean;
};

/** A spinner over its parent. It holds taps back: leave the way back free of it. */
export const Loading = ({ loading, overPage = false }: Props) =>
  loading ? (
    <View collapsable={false} style={[styles.layer, overPage && styles.open]}>
      <ActivityIndicator aria-label="Đang tải" size="large" color={COLORS.FADE_BLUE} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  open: { pointerEvents: 'none' },
});
