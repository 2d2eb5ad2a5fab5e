import { type ComponentRef, memo, useEffect, useMemo, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { type AnswerSheetQuestion, letterOf, TypeAnswerPDF, titlesOf } from './sheet';

type Props = {
  questionList: readonly AnswerSheetQuestion[];
  current: number;
  onPressQs: (index: number) => void;
};

const labelOf = ({ typeAnswer, optionId }: AnswerSheetQuestion, index: number) => {
  const letter = typeAnswer === TypeAnswerPDF.MULTIPLE_CHOICE ? letterOf(optionId) : '';
  return letter ? `${index + 1}.${letter}` : String(index + 1);
};

type CellProps = {
  label: string;
  index: number;
  isAnswered: boolean;
  isCurrent: boolean;
  onPress: (index: number) => void;
};

const Cell = memo(({ label, index, isAnswered, isCurrent, onPress }: CellProps) => (
  <Pressable
    role="button"
    aria-label={`Câu ${label}`}
    aria-selected={isCurrent}
    onPress={() => onPress(index)}
    style={[
      shadowStyle.shadowBtn,
      styles.cell,
      isAnswered && styles.answered,
      isCurrent && styles.current,
    ]}
  >
    <Text style={styles.label}>{label}</Text>
  </Pressable>
));

/** All questions in a row, with a title before the first one of each kind. */
export const AnswerSheetQuestionStrip = memo(({ questionList, current, onPressQs }: Props) => {
  const titles = useMemo(() => titlesOf(questionList), [questionList]);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef<number[]>([]);
  useEffect(() => {
    const x = (places.current[current] ?? 0) - (WINDOW.width - SIDE) / 2;
    list.current?.scrollTo({ x: Math.max(0, x), animated: true });
  }, [current]);

  return (
    <>
      <Text role="heading" style={styles.heading}>
        Danh sách câu hỏi:
      </Text>
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      >
        {questionList.map((question, index) => (
          <View
            key={question.stepId}
            onLayout={({ nativeEvent: { layout } }) => {
              places.current[index] = layout.x;
            }}
            style={styles.group}
          >
            {titles[index] && <Text style={styles.label}>{titles[index]}</Text>}
            <Cell
              label={labelOf(question, index)}
              index={index}
              isAnswered={question.isAnswered}
              isCurrent={index === current}
              onPress={onPressQs}
            />
          </View>
        ))}
      </ScrollView>
    </>
  );
});

// A ninth of a phone; on a tablet that would be a large tile for a small number.
const SIDE = Math.min(WINDOW.width / 9, 60);

const styles = StyleSheet.create({
  heading: {
    ...textStyle('bold', RFFonsize(14), COLORS.BLACK),
    marginTop: 20,
    marginBottom: 10,
    marginHorizontal: 20,
    textTransform: 'capitalize',
  },
  row: { alignItems: 'center', paddingHorizontal: 15 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  cell: {
    width: SIDE,
    height: SIDE,
    margin: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    borderWidth: 1,
    borderColor: COLORS.LINE_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
  answered: { borderColor: COLORS.SHEET_TEAL, backgroundColor: COLORS.SHEET_TEAL },
  current: { borderColor: COLORS.SHEET_CURRENT, backgroundColor: COLORS.SHEET_CURRENT },
  label: textStyle('bold', RFFonsize(12), COLORS.BLACK),
});
