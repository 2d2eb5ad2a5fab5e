import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { SubjectTile, SubjectTileShimmer, TILE_WIDTH, type TileSubject } from './SubjectTile';
import { ZoomAnim } from './ZoomAnim';

const SIDE = 10;
/** Milliseconds between two tiles. */
const STEP = 120;

/** Four columns. */
const Grid = ({
  tileWidth = TILE_WIDTH,
  children,
}: {
  tileWidth?: number;
  children: ReactNode;
}) => (
  <View style={[styles.grid, { columnGap: (SCREEN_WIDTH - 2 * SIDE - 4 * tileWidth) / 3 - 0.01 }]}>
    {children}
  </View>
);

type Props<Subject> = {
  subjects: readonly Subject[];
  onPress: (subject: Subject) => void;
  /** When the first tile begins to grow; each later one follows 120 ms after. */
  firstDelay?: number;
  tileWidth?: number;
  /** More tiles, behind the subjects. */
  children?: ReactNode;
};

/** Subjects to choose from, brought in one after another. It doesn't scroll by itself. */
export const SubjectTiles = <Subject extends TileSubject>({
  subjects,
  onPress,
  firstDelay = STEP,
  tileWidth,
  children,
}: Props<Subject>) => (
  <Grid tileWidth={tileWidth}>
    {subjects.map((subject, place) => (
      <ZoomAnim key={subject.id} delay={firstDelay + STEP * place}>
        <SubjectTile item={subject} width={tileWidth} onPress={() => onPress(subject)} />
      </ZoomAnim>
    ))}
    {Children.map(children, (tile, place) =>
      tile ? (
        <ZoomAnim delay={firstDelay + STEP * (subjects.length + place)}>{tile}</ZoomAnim>
      ) : null,
    )}
  </Grid>
);

export const SubjectTilesShimmer = ({
  count = 8,
  tileWidth,
}: {
  count?: number;
  tileWidth?: number;
}) => (
  <Grid tileWidth={tileWidth}>
    {Array.from({ length: count }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all alike.
      <SubjectTileShimmer key={place} width={tileWidth} />
    ))}
  </Grid>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, paddingHorizontal: SIDE },
});
