import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { isIpad, SCREEN_WIDTH } from '@/shared/constants/const';
import { getIconSubject } from '@/shared/subjects/icons';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { uiSizes } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { RippleButtonAnim } from './RippleButtonAnim';
import { ShimmerBar } from './ShimmerBar';

export interface TileSubject {
  /** Subject code, such as "TOAN". */
  id: string;
  name?: string;
}

/** Four fit a row, with a gap between them. */
export const TILE_WIDTH = (SCREEN_WIDTH - 50) / 4;
export const TILE_ICON = RFSquare(uiSizes.sizeIconFeature);

const PLACEHOLDER = isIpad() ? SCREEN_WIDTH / 8 : TILE_WIDTH;
const NAME_HEIGHT = RFFonsize(18);
/** Of tiles and placeholders alike: a grid keeps its height when its subjects arrive. */
const TILE_HEIGHT = Math.max(TILE_ICON + NAME_HEIGHT + 26, PLACEHOLDER + 20);

type TileProps = { label?: string; width?: number; onPress: () => void; children: ReactNode };

/** The tile itself, for a picture of any kind. */
export const Tile = ({ label, width = TILE_WIDTH, onPress, children }: TileProps) => {
  const colors = useColors();
  return (
    <RippleButtonAnim
      aria-label={label}
      onPress={onPress}
      containerStyle={[styles.tile, { width, backgroundColor: colors.backgroundTile }]}
    >
      {children}
      <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
        {label}
      </Text>
    </RippleButtonAnim>
  );
};

type Props = { item: TileSubject; width?: number; onPress: () => void };

export const SubjectTile = ({ item, ...tile }: Props) => (
  <Tile {...tile} label={item.name}>
    <Image source={getIconSubject(item.id)} style={styles.icon} />
  </Tile>
);

/** Stands where a tile will be. */
export const SubjectTileShimmer = ({ width = TILE_WIDTH }: { width?: number }) => (
  <View style={[styles.placeholder, { width }]}>
    <ShimmerBar autoRun width={PLACEHOLDER} height={PLACEHOLDER} style={styles.square} />
    <ShimmerBar autoRun width={PLACEHOLDER} height={12} style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  tile: { height: TILE_HEIGHT, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  icon: { width: TILE_ICON, height: TILE_ICON, borderRadius: 12, resizeMode: 'contain' },
  name: {
    marginTop: 6,
    paddingHorizontal: 4,
    ...textStyle('regular', RFFonsize(12)),
    lineHeight: NAME_HEIGHT,
  },
  placeholder: { height: TILE_HEIGHT, alignItems: 'center' },
  square: { borderRadius: 12 },
  bar: { marginTop: 8, borderRadius: 6 },
});
