import { View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { Icon } from '@/shared/widgets/Icon';

/** How good a lecturer is. */
export const Stars = ({ count }: { count: number }) =>
  count > 0 && (
    <View role="img" aria-label={`${count} sao`} style={{ flexDirection: 'row', gap: 2 }}>
      {Array.from({ length: count }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike.
        <Icon key={place} name="star" size={15} color={COLORS.ORANGE} />
      ))}
    </View>
  );
