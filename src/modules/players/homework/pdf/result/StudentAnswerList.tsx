/*
 * Draws a grid of numbered cells and, in the same FlatList, a card for each question with the
 * pupil's answer, score and teacher's note. The grid is the header of the list, so it scrolls away
 * with the cards. Pressing a cell passes its index to scrollTo, which works because the cells and
 * the cards are both built from entries in the same order. An entry without its question keeps its
 * place in both, or the later indexes would no longer match.
 */
import { type ComponentRef, memo, useRef } from 'react';
import { FlatList, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { ImageZoom, type ImageZoomHandle } from '@/shared/widgets/ImageZoom';
import { RippleButtonAnim } from '@/shared/widgets/RippleButtonAnim';
import type { AssignmentResult, ResultQuestion } from '@/store/school-online/types';
import { letterOf, TypeAnswerPDF } from '../sheet';
import { AnswerLines } from './AnswerLines';
import { answerLines, plainText } from './answers';
import { TeacherNote } from './TeacherNote';
import { TopButton } from './TopButton';

/**
 * Wraps a question in dataStandard, which may be missing.
 */
type Entry = AssignmentResult['data'][number];

const { ESSAY } = TypeAnswerPDF;

/**
 * What follows the number in a cell: a dot and the chosen letter, or an asterisk where no letter
 * applies and the status is 1. The first question, typed and with status 1, reads "1*". An empty
 * choice counts as none.
 */
const signOf = ({ indexPart, typeAnswer, userOptionId, status }: ResultQuestion) => {
  if (indexPart !== 2 && typeAnswer !== ESSAY && userOptionId?.length) {
    return `.${letterOf(userOptionId)}`;
  }
  return status === 1 ? '*' : '';
};

type CellProps = { question?: ResultQuestion; index: number; onPress: (index: number) => void };

const ResultQuestionCell = memo(({ question, index, onPress }: CellProps) => {
  // An empty cell of full size holds the place, so the numbers after it stay in their columns.
  if (!question) return <View style={styles.cell} />;
  // Essays get a neutral look of their own, and rightAnswer isn't consulted for them.
  const isEssay = question.typeAnswer === ESSAY;
  const text = `${index + 1}${signOf(question)}`;
  return (
    <RippleButtonAnim
      aria-label={`Câu ${text}`}
      onPress={() => onPress(index)}
      containerStyle={[
        styles.cell,
        isEssay ? styles.essay : question.rightAnswer ? styles.right : styles.wrong,
      ]}
    >
      <Text style={[styles.cellText, isEssay && styles.essayText]}>{text}</Text>
    </RippleButtonAnim>
  );
});

/**
 * An essay is shown as plain text, other answers as lines with their verdict. answerLines would
 * return the text of an essay too, so the two branches have to exclude each other. Photos can
 * accompany either kind.
 */
const Answer = ({ question }: { question: ResultQuestion }) => {
  const zoom = useRef<ImageZoomHandle>(null);
  const { typeAnswer, userImageAnswer, userOptionText } = question;
  // The server may send null here.
  const photos = userImageAnswer ?? [];
  const text = userOptionText?.map(plainText).join('');
  return (
    <>
      {typeAnswer !== ESSAY && <AnswerLines lines={answerLines(question)} />}
      {typeAnswer === ESSAY && Boolean(text) && <Text style={styles.typed}>{text}</Text>}
      {photos.length > 0 && (
        <View style={styles.photos}>
          {photos.map(address => (
            <Pressable
              key={address}
              role="button"
              aria-label="Phóng to ảnh"
              onPress={() => zoom.current?.show(photos)}
            >
              <Image source={{ uri: address }} style={styles.photo} />
            </Pressable>
          ))}
          <ImageZoom ref={zoom} />
        </View>
      )}
    </>
  );
};

/**
 * The heading counts from stepIndex, whereas the grid counts by position in entries. Missing
 * numbers are shown as 0, so a null score out of 2 reads "0/2".
 */
const Card = memo(({ question }: { question?: ResultQuestion }) => {
  if (!question) return <View style={styles.card} />;
  const { stepIndex, score, scoreTeacher, maxScore, contentNoteTeacher } = question;
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        Câu {stepIndex + 1}
        <Text style={styles.score}>{`  ${scoreTeacher || score || 0}/${maxScore ?? 0} điểm`}</Text>
      </Text>
      <Text style={styles.label}>Câu trả lời của học sinh </Text>
      <Answer question={question} />
      {Boolean(contentNoteTeacher) && (
        <>
          <Text style={styles.label}>Giáo viên nhận xét </Text>
          <TeacherNote note={contentNoteTeacher ?? ''} />
        </>
      )}
    </View>
  );
});

/** Until a card far below has been laid out. */
const PAUSE = 500;

/** All questions as a grid, and below it what the pupil answered to each. */
export const StudentAnswerList = ({ entries }: { entries: readonly Entry[] }) => {
  const list = useRef<ComponentRef<typeof FlatList<Entry>>>(null);
  // Takes a position in entries, which is what the cells hand over.
  const scrollTo = (index: number) => list.current?.scrollToIndex({ index, animated: true });
  // Stands after the hook, since hooks must run in the same order on every render.
  if (entries.length === 0) return <Text style={styles.empty}>Hiện tại chưa có dữ liệu</Text>;
  return (
    <View style={styles.screen}>
      <FlatList
        ref={list}
        data={entries}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Card question={item.dataStandard} />}
        ItemSeparatorComponent={Line}
        onScrollToIndexFailed={({ index, averageItemLength }) => {
          // FlatList can't scroll to a row it hasn't measured yet. This goes to an estimate first,
          // so that the rows there are laid out: with an average of 120, index 30 gives an offset
          // of 3600.
          list.current?.scrollToOffset({ offset: averageItemLength * index, animated: true });
          // The second try aims at the exact row. If that row is still not measured, it fails into
          // this handler again and the estimate is refined. After unmounting the ref is null and a
          // late timer does nothing.
          setTimeout(() => scrollTo(index), PAUSE);
        }}
        ListHeaderComponent={
          <View style={styles.grid}>
            {entries.map(({ dataStandard }, index) => (
              <ResultQuestionCell
                // biome-ignore lint/suspicious/noArrayIndexKey: an entry may lack its question
                key={index}
                question={dataStandard}
                index={index}
                onPress={scrollTo}
              />
            ))}
          </View>
        }
      />
      <TopButton onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })} />
    </View>
  );
};

/**
 * Declared below its use, which works because the list is rendered only after the module has been
 * evaluated.
 */
const Line = () => <View style={styles.line} />;

/**
 * A ninth of the window leaves room for seven cells with their margins: at a width of 360 a cell
 * is 40, and seven of 48 take 336. From 504 upwards the side stays at 56.
 */
const SIDE = Math.min(WINDOW.width / 9, 56);

/**
 * The grid is exactly seven cells wide, and its 8 is the cell's margin of 4 on both sides.
 * Changing one without the other would alter the number of columns.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#E9F8FD' },
  empty: { ...textStyle('regular', 14, COLORS._828282), marginTop: 40, textAlign: 'center' },
  grid: {
    width: 7 * (SIDE + 8),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    marginVertical: 12,
  },
  cell: {
    width: SIDE,
    height: SIDE,
    margin: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
  },
  essay: {
    borderRadius: SIDE / 2,
    borderWidth: 1,
    borderColor: COLORS.AQUA,
    backgroundColor: COLORS.WHITE,
  },
  right: { backgroundColor: '#10DA91' },
  wrong: { backgroundColor: '#FF6767' },
  cellText: textStyle('bold', 13, COLORS.WHITE),
  essayText: { color: COLORS.BLACK },
  line: { height: 2, backgroundColor: COLORS.WHITE },
  card: { gap: 6, padding: 14 },
  title: textStyle('bold', 15, COLORS.TEXT),
  score: { color: '#028EFF' },
  label: textStyle('regular', 14, COLORS.TEXT),
  typed: {
    ...textStyle('regular', 14, COLORS.TEXT),
    padding: 10,
    borderRadius: 5,
    backgroundColor: COLORS.WHITE,
  },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  photo: { width: 50, height: 50, borderRadius: 4 },
});
