/*
 * Draws the rows of the drawer menu from one shared Row: a picture, a title and something at the
 * right end. MenuItem ends in an arrow, while MenuItemUpdate looks up the store version and swaps
 * the arrow for a dot if there is a newer one.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable, type RippleTouchableProps } from '@/shared/widgets/RippleTouchable';
import { checkStoreVersion } from '@/store/app-version/api';

type Props = {
  title: string;
  icon: ImageSourcePropType;
  onPress: () => void;
  /** Tint of the picture; "own" leaves it its own colours. */
  color?: string;
};

/**
 * The spread comes last, so a caller's own color or size replaces these defaults.
 */
export const MenuRippleTouchable = (props: RippleTouchableProps) => (
  <RippleTouchable color={COLORS.TEXT_OFF} size={300} {...props} />
);

/**
 * Without an end, or with an undefined one, the row falls back to the arrow. The title is also the
 * accessible name, so the button is found by it whatever stands at the end.
 */
const Row = ({
  title,
  icon,
  onPress,
  color,
  lines,
  end,
}: Props & { lines?: number; end?: ReactNode }) => {
  const colors = useColors();
  // Three cases for the picture: no color tints it like the text, "own" adds no tint, and another
  // value is used as the tint itself.
  return (
    <MenuRippleTouchable
      aria-label={title}
      onPress={onPress}
      style={[styles.row, { backgroundColor: colors.background }]}
    >
      <Image
        source={icon}
        style={[styles.icon, color !== 'own' && { tintColor: color ?? colors.text }]}
      />
      <Text numberOfLines={lines} style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
      {end ?? <Icon name="angle-right" size={16} color={colors.grayIcon} />}
    </MenuRippleTouchable>
  );
};

export const MenuItem = (props: Props) => <Row {...props} lines={2} />;

/** Marked with a dot when the store holds a newer version. It asks once. */
export const MenuItemUpdate = (props: Omit<Props, 'color'>) => {
  // Until there is data the row keeps its arrow, so it can be drawn and pressed before the store
  // has answered.
  const { data } = useLoaded('store', checkStoreVersion);
  const dot = <View accessible aria-label="Có phiên bản mới" style={styles.dot} />;
  return <Row {...props} end={data?.isNeeded ? dot : undefined} />;
};

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  icon: { width: 22, height: 22, resizeMode: 'contain' },
  title: { flex: 1, ...textStyle('bold', RFFonsize(13)) },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: COLORS.LIGHT_AMBER },
});
