import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { Icon } from '@/shared/widgets/Icon';

const LABELS = { stored: 'Ảnh', sending: 'Đang gửi ảnh', unsent: 'Gửi lại ảnh' };

type Props = {
  address: string;
  state: keyof typeof LABELS;
  /** From 1. */
  number: number;
  side: number;
  onPress: () => void;
  onRemove: () => void;
};

/** A photo of an answer, and whether it has arrived. */
export const PhotoTile = ({ address, state, number, side, onPress, onRemove }: Props) => (
  <View>
    <Pressable
      role="button"
      aria-label={`${LABELS[state]} ${number}`}
      onPress={onPress}
      style={[styles.photo, { width: side, height: side }]}
    >
      <Image source={{ uri: address }} style={styles.picture} />
      {state !== 'stored' && (
        <View style={styles.unsent}>
          {state === 'sending' ? (
            <ActivityIndicator color={COLORS.WHITE} />
          ) : (
            <Icon name="refresh" size={24} color={COLORS.WHITE} />
          )}
        </View>
      )}
    </Pressable>
    <Pressable
      role="button"
      aria-label={`Xóa ảnh ${number}`}
      hitSlop={8}
      onPress={onRemove}
      style={styles.remove}
    >
      <Icon name="times" size={12} color={COLORS.WHITE} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  photo: { overflow: 'hidden', borderRadius: 10, backgroundColor: COLORS.WHITE },
  picture: { width: '100%', height: '100%', resizeMode: 'cover' },
  unsent: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: COLORS.RED,
  },
});
