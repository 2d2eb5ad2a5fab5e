import { useEffect, useRef } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

export type StripCell = {
  stepId: string | number;
  backgroundColor: string;
  /** The number's colour, and the border's where there is one. */
  color: string;
  borderColor?: string;
  /** Marked for later. */
  hasDot?: boolean;
  /** Its own mark on a coloured cell. */
  hasLightDot?: boolean;
  /** The question on screen: a tap on it does nothing. */
  isCurrent?: boolean;
  /** A line under the number, so wide; white unless said otherwise. */
  bar?: number;
  barColor?: string;
};

const SECTION_BARS = [4, 8, 12];

/** In exams the line tells the section. */
export const sectionBar = (indexSection = 0): number => SECTION_BARS[indexSection] ?? 4;

type Props = {
  /** One for each question; the player knows the looks of its own statuses. */
  cells: StripCell[];
  onPress: (stepId: StripCell['stepId'], index: number) => void;
};

const CELL = 32;
const STEP = CELL + 8;
/** Cells that stay in sight before the chosen one. */
const BEFORE = 3;

/** The numbered row under a test, a homework, an exam and their results. */
export const QuestionStrip = ({ cells, onPress }: Props) => {
  const list = useRef<FlatList<StripCell>>(null);
  const scrollTo = (index: number) =>
    list.current?.scrollToIndex({ index: Math.max(0, index - BEFORE), animated: true });
  const place = cells.findIndex(({ isCurrent }) => isCurrent);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it scrolls when another question comes.
  useEffect(() => {
    if (place >= 0) scrollTo(place);
  }, [place]);

  return (
    <FlatList
      ref={list}
      horizontal
      data={cells}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: STEP, offset: STEP * index, index })}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.row}
      renderItem={({ item, index }) => (
        <View style={styles.place}>
          <Pressable
            role="button"
            aria-label={`Câu ${index + 1}`}
            aria-selected={Boolean(item.isCurrent)}
            hitSlop={{ top: 6, bottom: 6, left: 4, right: 4 }}
            onPress={() => {
              if (item.isCurrent) return;
              onPress(item.stepId, index);
              scrollTo(index);
            }}
            style={[
              styles.cell,
              {
                backgroundColor: item.backgroundColor,
                borderColor: item.borderColor,
                borderWidth: item.borderColor ? 1 : 0,
              },
            ]}
          >
            <Text style={[styles.number, { color: item.color }]}>{index + 1}</Text>
            {item.bar && (
              <View
                style={[
                  styles.bar,
                  { width: item.bar, backgroundColor: item.barColor ?? COLORS.WHITE },
                ]}
              />
            )}
            {item.hasLightDot && <View style={styles.lightDot} />}
          </Pressable>
          {item.hasDot && <View style={styles.dot} />}
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { paddingVertical: 8, paddingHorizontal: 6 },
  place: { width: STEP, alignItems: 'center' },
  cell: {
    width: CELL,
    height: CELL,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: textStyle('bold', 14),
  bar: { height: 2, borderRadius: 1 },
  lightDot: {
    position: 'absolute',
    top: 3,
    right: 3,
    width: 5,
    height: 5,
    borderRadius: 3,
    backgroundColor: COLORS.WHITE,
  },
  dot: {
    position: 'absolute',
    top: -2,
    right: 2,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: COLORS.DEEP_ORANGE,
  },
});
