import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { Icon } from './Icon';

type Props = {
  /** There may be another page, and none is on its way. */
  hasMore: boolean;
  isLoading?: boolean;
  onPress: () => void;
};

/** Ends a list that comes in pages. It is as high without an arrow, so that nothing jumps. */
export const MoreFoot = ({ hasMore, isLoading = false, onPress }: Props) => (
  <View style={styles.foot}>
    {isLoading ? (
      <ActivityIndicator size="small" color={COLORS.TEXT_OFF} aria-label="Đang tải" />
    ) : (
      hasMore && (
        <Pressable
          role="button"
          aria-label="Xem thêm"
          hitSlop={10}
          onPress={onPress}
          style={styles.arrow}
        >
          <Icon name="angle-double-down" size={16} color={COLORS.TEXT_OFF} />
        </Pressable>
      )
    )}
  </View>
);

const styles = StyleSheet.create({
  foot: { height: 40, alignItems: 'center', justifyContent: 'center' },
  arrow: { paddingHorizontal: 40, paddingVertical: 8 },
});
