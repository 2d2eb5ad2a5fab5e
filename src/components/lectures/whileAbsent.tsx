import { ActivityIndicator } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { LoadFailed } from '@/shared/widgets/NoData';

/** What stands in the place of what isn't there yet, or didn't come; nothing once it came. */
export const whileAbsent = (state: 'waiting' | 'failed' | 'shown', onReload: () => void) => {
  if (state === 'waiting') {
    return <ActivityIndicator aria-label="Đang tải" color={COLORS._828282} />;
  }
  return state === 'failed' ? <LoadFailed onReload={onReload} /> : undefined;
};
