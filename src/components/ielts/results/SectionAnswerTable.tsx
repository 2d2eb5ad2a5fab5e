/*
 * Draws two totals as a colour key and below them a grid with one numbered cell for each question,
 * in the colour of its mark. The totals are read from the section and not counted from the cells.
 */
import { StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import type { IeltsSectionResult } from '@/store/ielts-practice/types';
import { CORRECT, INCORRECT } from './bands';

/**
 * Square and text share one colour, which ties the total to the cells of that colour in the grid.
 */
const Key = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.key}>
    <View style={[styles.square, { backgroundColor: color }]} />
    <Text style={[styles.count, { color }]}>{text}</Text>
  </View>
);

/** Which questions of a section were right. */
export const SectionAnswerTable = ({ section }: { section: IeltsSectionResult }) => (
  <View style={styles.table}>
    <View style={styles.keys}>
      <Key color={CORRECT} text={`Correct ${section.totalCorrect ?? 0}`} />
      <Key color={INCORRECT} text={`Incorrect ${section.totalIncorrect ?? 0}`} />
    </View>
    <Text style={styles.heading}>Answer table:</Text>
    <View style={styles.grid}>
      {(section.questions ?? []).map(({ stepId, indexTitle, resultCheck }, place) => {
        // A question without a resultCheck counts as incorrect here, in the colour as well as in
        // the spoken label.
        const color = resultCheck ? CORRECT : INCORRECT;
        // The number shown is the place in the list plus one, so it runs on from 1 whatever
        // indexTitle holds. The key needs both stepId and indexTitle, as questions of one step
        // share the first.
        return (
          <View key={`${stepId} ${indexTitle}`} style={styles.slot}>
            <View style={[styles.cell, { borderColor: color }]}>
              <Text
                aria-label={`Question ${place + 1}, ${resultCheck ? 'correct' : 'incorrect'}`}
                style={[styles.number, { color }]}
              >
                {place + 1}
              </Text>
            </View>
          </View>
        );
      })}
    </View>
  </View>
);

/**
 * A slot is an eighth of the width, so question 9 begins the second row. The cell of 30 points is
 * centred in its slot, which keeps the columns even on any width.
 */
const styles = StyleSheet.create({
  table: { alignSelf: 'stretch', gap: 12 },
  keys: { flexDirection: 'row', justifyContent: 'space-evenly' },
  key: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { width: 20, height: 20, borderRadius: 3 },
  count: textStyle('bold', RFFonsize(14)),
  heading: textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE),
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  slot: { width: '12.5%', alignItems: 'center' },
  cell: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
  },
  number: textStyle('bold', 14),
});
