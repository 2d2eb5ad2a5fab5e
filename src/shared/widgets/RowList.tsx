import { type ComponentType, memo, useCallback, useState } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';
import { useSteady } from '../hooks/useSteady';

export interface RowProps<Item> {
  item: Item;
  /** In the list, counted from 0. */
  place: number;
  onPress: (item: Item, place: number) => void;
}

type Props<Item> = Omit<FlatListProps<Item>, 'renderItem' | 'keyExtractor'> &
  Partial<Pick<RowProps<Item>, 'onPress'>> & { Row: ComponentType<RowProps<Item>> };

const byPlace = (_item: unknown, place: number) => String(place);

/** A list of any length: it scrolls smoothly, since a row is drawn anew only for another record. */
export const RowList = <Item,>({ Row, onPress = () => {}, ...list }: Props<Item>) => {
  const [SteadyRow] = useState(() => memo(Row) as unknown as ComponentType<RowProps<Item>>);
  const press = useSteady(onPress);
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<Item>) => (
      <SteadyRow item={item} place={index} onPress={press} />
    ),
    [SteadyRow, press],
  );
  return (
    <FlatList
      keyExtractor={byPlace}
      // Few rows ahead and few at a time: an old phone must draw them between two frames.
      windowSize={7}
      maxToRenderPerBatch={3}
      updateCellsBatchingPeriod={16}
      {...list}
      renderItem={renderItem}
    />
  );
};
