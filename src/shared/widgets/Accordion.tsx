import {
  memo,
  type ReactNode,
  type RefObject,
  useCallback,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItemInfo,
  Pressable,
  View,
} from 'react-native';
import { useLatest } from '../hooks/useLatest';
import { useSteady } from '../hooks/useSteady';
import { Unfolding } from './Unfolding';

export type Section<Item> = {
  item: Item;
  /** In the list, counted from 0. */
  index: number;
  isExpanded: boolean;
  /** Its content is on the way. */
  isWaiting: boolean;
};

type Sections<Item> = {
  /** Drawn in a touchable: a tap opens and closes the section. */
  renderHeader: (section: Section<Item>) => ReactNode;
  renderContent: (section: Section<Item>) => ReactNode;
  /** Leaves others open when one opens. */
  several?: boolean;
  /**
   * Asked before a section opens, which waits for a promise. False, or a failure, keeps it closed.
   * Another section that is opened meanwhile takes its turn.
   */
  prepare?: (item: Item, index: number) => unknown;
  /** Called once a section has unfolded, such as to scroll to it: others have folded by then. */
  onOpen?: (index: number) => void;
};

const none: readonly number[] = [];

type RowProps<Item> = Section<Item> & {
  newest: RefObject<Sections<Item>>;
  press: (item: Item, index: number) => void;
};

const SectionRow = <Item,>({ newest, press, ...section }: RowProps<Item>) => {
  const { item, index, isExpanded } = section;
  return (
    <View>
      <Pressable role="button" aria-expanded={isExpanded} onPress={() => press(item, index)}>
        {newest.current.renderHeader(section)}
      </Pressable>
      <Unfolding isOpen={isExpanded} onOpen={() => newest.current.onOpen?.(index)}>
        {() => newest.current.renderContent(section)}
      </Unfolding>
    </View>
  );
};
// A list asks for all its rows whenever it draws some more.
const SteadyRow = memo(SectionRow) as typeof SectionRow;

/**
 * Gives any list the rows of an accordion, so that a long one stays virtual inside the list that
 * scrolls the screen:
 *
 *     <CollapsingHeaderScreen data={topics} renderItem={useAccordion({ renderHeader, … })} … />
 *
 * `list`: another one closes all sections. A section is drawn anew only for another item or state of
 * its own: its renderers go by what they are given.
 */
export const useAccordion = <Item,>(sections: Sections<Item>, list?: readonly Item[]) => {
  const [open, setOpen] = useState(none);
  const [waiting, setWaiting] = useState<number>();
  const ask = useLatest();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list itself isn't read.
  useEffect(() => {
    ask();
    setOpen(none);
    setWaiting(undefined);
  }, [ask, list]);
  const newest = useRef(sections);
  newest.current = sections;

  const press = useSteady(async (item: Item, index: number) => {
    if (open.includes(index)) return setOpen(open.filter(other => other !== index));
    if (waiting === index) return;
    const isNewest = ask();
    let mayOpen = sections.prepare?.(item, index);
    if (mayOpen instanceof Promise) {
      setWaiting(index);
      mayOpen = await mayOpen.catch(() => false);
      if (!isNewest()) return;
    }
    setWaiting(undefined);
    if (mayOpen === false) return;
    setOpen(others => (newest.current.several ? [...others, index] : [index]));
  });

  return useCallback(
    ({ item, index }: Pick<ListRenderItemInfo<Item>, 'item' | 'index'>) => (
      <SteadyRow
        item={item}
        index={index}
        isExpanded={open.includes(index)}
        isWaiting={waiting === index}
        newest={newest}
        press={press}
      />
    ),
    [open, waiting, press],
  );
};

type Props<Item> = Sections<Item> & Omit<FlatListProps<Item>, 'renderItem'>;

const byPlace = (_item: unknown, place: number) => String(place);

/** Sections that a tap opens, as a list of its own. Another `key` closes them all. */
export const Accordion = <Item,>({
  renderHeader,
  renderContent,
  several,
  prepare,
  onOpen,
  ...list
}: Props<Item>) => (
  <FlatList
    keyExtractor={byPlace}
    {...list}
    renderItem={useAccordion({ renderHeader, renderContent, several, prepare, onOpen })}
  />
);
