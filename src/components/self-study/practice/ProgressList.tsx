import type { ComponentProps, ReactElement } from 'react';
import { FlatList, type RefreshControl, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProgressCard } from '@/shared/widgets/ProgressCard';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

interface Entry {
  name?: string;
  title?: string;
  /** 0 to 100 */
  percentComplete?: number;
}

type Props<Item> = {
  data: readonly Item[];
  onPress: (item: Item, place: number) => void;
  header?: ReactElement;
  empty?: ReactElement;
  refreshControl?: ReactElement<ComponentProps<typeof RefreshControl>>;
};

/** Chapters or practices, numbered, each with how far the pupil got. */
export const ProgressList = <Item extends Entry>({
  data,
  onPress,
  header,
  empty,
  refreshControl,
}: Props<Item>) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <FlatList
      data={data}
      keyExtractor={(_item, place) => String(place)}
      initialNumToRender={8}
      renderItem={({ item, index }) => (
        <RippleTouchable
          aria-label={item.name || item.title}
          duration={800}
          onPress={() => onPress(item, index)}
        >
          <ProgressCard
            numberMark={index + 1}
            textTitle={item.name || item.title || ''}
            progress={item.percentComplete || 0}
          />
        </RippleTouchable>
      )}
      ListHeaderComponent={header && <View style={styles.header}>{header}</View>}
      ListEmptyComponent={empty}
      refreshControl={refreshControl}
      contentContainerStyle={[styles.list, { paddingBottom: 40 + bottom }]}
    />
  );
};

const styles = StyleSheet.create({
  header: { marginBottom: 12 },
  list: { gap: 14, paddingTop: 10, paddingHorizontal: 30 },
});
