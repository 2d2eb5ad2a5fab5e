/*
 * A numbered list of progress cards that serves chapters and practices alike, since it asks of an
 * item only the few optional fields it draws. Header, empty state and pull to refresh come from
 * the screen, and taps go back with the whole item and its place.
 */
import type { ComponentProps, ReactElement } from 'react';
import { type RefreshControl, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProgressCard } from '@/shared/widgets/ProgressCard';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowList, type RowProps } from '@/shared/widgets/RowList';

interface Entry {
  name?: string;
  title?: string;
  /** 0 to 100 */
  percentComplete?: number;
}

/**
 * The name wins over the title, and an empty name counts as missing. Places start at 0, so the
 * first card is marked 1.
 */
const Row = <Item extends Entry>({ item, place, onPress }: RowProps<Item>) => (
  <RippleTouchable
    aria-label={item.name || item.title}
    duration={800}
    onPress={() => onPress(item, place)}
  >
    <ProgressCard
      numberMark={place + 1}
      textTitle={item.name || item.title || ''}
      progress={item.percentComplete || 0}
    />
  </RippleTouchable>
);

type Props<Item> = {
  data: readonly Item[];
  onPress: (item: Item, place: number) => void;
  header?: ReactElement;
  empty?: ReactElement;
  refreshControl?: ReactElement<ComponentProps<typeof RefreshControl>>;
};

/** Chapters or practices, numbered, each with how far the pupil got. */
export const ProgressList = <Item extends Entry>({ header, empty, ...list }: Props<Item>) => {
  // Added to the bottom padding, so the last card can be scrolled clear of the system bar.
  const { bottom } = useSafeAreaInsets();
  // Without a header no wrapper is rendered, so its margin leaves no gap.
  return (
    <RowList
      {...list}
      Row={Row<Item>}
      initialNumToRender={8}
      ListHeaderComponent={header && <View style={styles.header}>{header}</View>}
      ListEmptyComponent={empty}
      contentContainerStyle={[styles.list, { paddingBottom: 40 + bottom }]}
    />
  );
};

const styles = StyleSheet.create({
  header: { marginBottom: 12 },
  list: { gap: 14, paddingTop: 10, paddingHorizontal: 30 },
});
