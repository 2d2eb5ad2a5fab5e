/*
 * Shows the result of one section as a card that folds: the head carries the band, the body a ring
 * of right against wrong answers and then the details. A writing section gets the teacher's
 * review, any other the answer table and, if it has data, a button that calls onDetail. The card
 * holds no state but whether it is open; the figures come from the section.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { CircularProgress } from '@/shared/widgets/CircularProgress';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { Unfolding } from '@/shared/widgets/Unfolding';
import type { IeltsSectionResult } from '@/store/ielts-practice/types';
import { bandText, CORRECT, INCORRECT } from './bands';
import { SectionAnswerTable } from './SectionAnswerTable';
import { WritingTaskReview } from './WritingTaskReview';

/**
 * Shared by the icon and the title in the head.
 */
const TINT = '#4963b0';

type Props = {
  title: string;
  icon: IconName;
  isWriting?: boolean;
  /**
   * Both kinds of section come in this one type, and isWriting tells which of its fields are read.
   */
  section: IeltsSectionResult;
  /** Shows the questions with their marks. */
  onDetail: () => void;
};

export const SectionResultCard = ({ title, icon, isWriting, section, onDetail }: Props) => {
  // Open at first, so the marks are seen without a press.
  const [isOpen, setOpen] = useState(true);
  // Writing has its band in another field than the other sections. A missing band becomes "0.0"
  // and a 6 becomes "6.0"; the same text goes into the head and the ring.
  const band = bandText(isWriting ? section.scoreSection : section.totalScore);
  const { totalCorrect = 0, totalIncorrect = 0 } = section;
  // Without answers this is 0, and the ring is then given 0 instead of the NaN of 0 / 0. With 30
  // correct and 10 incorrect it is 40, and the ring gets 100 * 30 / 40 = 75.
  const total = totalCorrect + totalIncorrect;
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.head}
      >
        <Icon name={icon} size={26} color={TINT} />
        <Text style={styles.title}>{`${title} - Your band score ${band}/ 9.0`}</Text>
      </Pressable>
      <Unfolding isOpen={isOpen}>
        {() => (
          <View style={styles.body}>
            <CircularProgress
              progress={total > 0 ? (100 * totalCorrect) / total : 0}
              color={CORRECT}
              placeHolderColor={INCORRECT}
              text={band}
            />
            {isWriting ? (
              <WritingTaskReview section={section} />
            ) : (
              <SectionAnswerTable section={section} />
            )}
            {!isWriting && Boolean(section.data?.length) && (
              <Pressable
                role="button"
                onPress={onDetail}
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              >
                <Text style={styles.label}>View detail</Text>
              </Pressable>
            )}
          </View>
        )}
      </Unfolding>
    </View>
  );
};

/**
 * The card hides its overflow so that the grey head, which has square corners, is cut to the round
 * ones of the card.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginTop: 20,
    borderWidth: 1,
    borderColor: COLORS._C4C4C4,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    backgroundColor: COLORS._C4C4C4,
  },
  title: { flex: 1, ...textStyle('bold', RFFonsize(17), TINT) },
  body: { alignItems: 'center', gap: 16, padding: 14 },
  button: {
    minWidth: 140,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.DARK_BLUE,
  },
  pressed: { opacity: 0.6 },
  label: textStyle('bold', RFFonsize(14), COLORS.WHITE),
});
