/*
 * Draws a strip of round number tabs that scrolls sideways, with an optional wider "Total" at its
 * end. The parent owns the current place: a press reports the place through changeQuestion, and
 * the mark moves when currentIndex comes back changed. As it is wrapped in memo, it skips a render
 * when its props are the same, which needs a steady changeQuestion.
 */
import { memo, useRef } from 'react';
import {
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

type Props = {
  currentIndex?: number;
  numberOfQuestion: number;
  /** The place from 0; "Total" stands behind the last question. */
  changeQuestion: (place: number) => void;
  /** With the tab "Total". */
  onResultScreen?: boolean;
};

/**
 * Cell and gap together are the step from one tab to the next. The styles and the scroll sum both
 * use them, so a size changed in the styles alone would make the strip open at the wrong place.
 */
const CELL = 40;
const GAP = 10;

export const QuestionListPlaying = memo(
  ({ currentIndex = 0, numberOfQuestion, changeQuestion, onResultScreen = false }: Props) => {
    // Needed for the scroll once the content has its size. For the tenth question x is (9 - 2) *
    // 50 = 350, which leaves two tabs in view before it. A change of currentIndex alone does not
    // change the size and so does not scroll.
    const strip = useRef<ScrollViewInstance>(null);
    return (
      <View style={styles.strip}>
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
          // A part may be opened on its tenth question.
          onContentSizeChange={() =>
            strip.current?.scrollTo({ x: (currentIndex - 2) * (CELL + GAP), animated: false })
          }
        >
          {Array.from({ length: numberOfQuestion + Number(onResultScreen) }, (_, place) => {
            // True just for the extra tab that onResultScreen adds: with 5 questions the places
            // run from 0 to 4, and "Total" is place 5.
            const isTotal = place === numberOfQuestion;
            const isCurrent = place === currentIndex;
            return (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place.
                key={place}
                role="button"
                aria-label={isTotal ? 'Total' : `Question ${place + 1}`}
                aria-selected={isCurrent}
                hitSlop={5}
                onPress={() => changeQuestion(place)}
                style={[
                  styles.cell,
                  isTotal && styles.total,
                  isCurrent && (isTotal ? styles.currentTotal : styles.current),
                ]}
              >
                <Text style={[styles.text, isCurrent && styles.currentText]}>
                  {isTotal ? 'Total' : place + 1}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
      </View>
    );
  },
);

/**
 * Total widens the cell, and as the last tab it does not shift the places of the numbered ones.
 * The styles for the current tab come later in the array, so their colours win over those of the
 * cell.
 */
const styles = StyleSheet.create({
  strip: { height: 50 },
  row: { alignItems: 'center', gap: GAP, paddingHorizontal: 16 },
  cell: {
    width: CELL,
    height: CELL,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.PLAYER_BLUE,
    borderRadius: CELL / 2,
    backgroundColor: COLORS.WHITE,
  },
  total: { width: 60 },
  current: { backgroundColor: COLORS.PLAYER_BLUE },
  currentTotal: { borderColor: '#1B9946', backgroundColor: '#1B9946' },
  text: textStyle('bold', 14, COLORS.PLAYER_BLUE),
  currentText: { color: COLORS.WHITE },
});
