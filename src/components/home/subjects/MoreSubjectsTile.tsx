import { Image, StyleSheet, View } from 'react-native';
import { getIconSubject } from '@/shared/subjects/icons';
import { TILE_ICON, Tile, type TileSubject } from '@/shared/widgets/SubjectTile';

type Props = { subjects: readonly TileSubject[]; onPress: () => void };

/** The last tile, for subjects that found no place. */
export const MoreSubjectsTile = ({ subjects, onPress }: Props) => (
  <Tile label="Nhiều hơn" onPress={onPress}>
    <View style={styles.square}>
      {subjects.slice(0, 4).map(({ id }) => (
        <Image key={id} source={getIconSubject(id)} style={styles.icon} />
      ))}
    </View>
  </Tile>
);

const styles = StyleSheet.create({
  square: {
    width: TILE_ICON,
    height: TILE_ICON,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: TILE_ICON / 6,
    borderRadius: 12,
    backgroundImage: 'linear-gradient(to bottom right, #0083CC, #80D1FF)',
  },
  icon: { width: TILE_ICON / 4, height: TILE_ICON / 4, borderRadius: 4 },
});
