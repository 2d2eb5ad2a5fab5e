/*
 * Draws a strip of the photos that still wait to be sent for one question, and takes no room when
 * there are none. The list and the actions come from the photos' hook, so the strip has no copy
 * that could go stale.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSecondTap } from '@/shared/hooks/useSecondTap';
import { PhotoTile } from '../shared/PhotoTile';
import type { useMockExamPhotos } from './useMockExamPhotos';

/**
 * The type follows the hook's result, so a change there shows up here when types are checked.
 */
type Props = { stepId: string | number; photos: ReturnType<typeof useMockExamPhotos> };

/** Photos that the question's page can't show yet: the server hasn't got them. */
export const WaitingPhotos = ({ stepId, photos }: Props) => {
  const isSecondTap = useSecondTap();
  const waiting = photos.waitingFor(stepId);
  // Has to stay below the hook above: hooks must run in the same order at each drawing.
  if (waiting.length === 0) return null;
  // A tap sends an unsent photo again and does nothing to one on its way. Removing works in both
  // states, but not when `isSecondTap` reports a second tap. The address is the key, so the other
  // tiles keep theirs when one goes, while the numbers close up: 1, 2, 3 becomes 1, 2.
  return (
    <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.row}>
      {waiting.map(({ photo, isOnItsWay }, index) => (
        <PhotoTile
          key={photo.address}
          address={photo.address}
          state={isOnItsWay ? 'sending' : 'unsent'}
          number={index + 1}
          side={56}
          onPress={() => isOnItsWay || photos.sendAgain(photo)}
          onRemove={() => isSecondTap() || photos.remove(photo)}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { gap: 12, paddingTop: 12, paddingBottom: 4, paddingHorizontal: 12 },
});
