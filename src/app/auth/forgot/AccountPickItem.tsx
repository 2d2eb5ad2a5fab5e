import { Image, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { FoundAccount } from '@/store/account/types';

type Props = {
  item: FoundAccount;
  uriAvatar: string;
  color: string;
  onPressPick: () => void;
};

export const AccountPickItem = ({ item, uriAvatar, color, onPressPick }: Props) => (
  <RippleTouchable aria-label={item.displayName} onPress={onPressPick} style={styles.row}>
    {uriAvatar ? (
      <Image source={{ uri: uriAvatar }} style={styles.disc} />
    ) : (
      <View style={styles.disc}>
        <Text style={styles.letter}>{item.displayName?.charAt(0)}</Text>
      </View>
    )}
    <Text style={[styles.name, { color }]}>{item.displayName}</Text>
  </RippleTouchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: COLORS.DARK_BLUE,
  },
  letter: textStyle('bold', 18, COLORS.WHITE),
  name: { flexShrink: 1, ...textStyle('bold', RFFonsize(15)) },
});
