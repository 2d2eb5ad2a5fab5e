/*
 * Lists the questions of a report as cards with score, marks, answer, photos and the teacher's
 * note. The answer comes from answerLines, and a card says that nothing was answered only if there
 * are neither lines nor photos. Photos don't open in the card itself: the address goes up through
 * onPhoto to a single preview that all cards share.
 */
import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import type { AssignmentResult, ResultQuestion } from '@/store/school-online/types';
import { TypeAnswerPDF } from '../sheet';
import { AnswerLines, Unanswered } from './AnswerLines';
import { answerLines } from './answers';
import { type ImagePreviewHandle, ImagePreviewModal } from './ImagePreviewModal';
import { TeacherNote } from './TeacherNote';

/** Right, wrong, or of several statements each one. */
const Marks = ({ question }: { question: ResultQuestion }) => {
  // The percentage decides first. Only a partly right question with several statements gets one
  // mark per statement; a partly right question of another type gets none.
  const { percentRight, typeAnswer, answerFreeText, userOptionText } = question;
  if (percentRight === 100)
    return <Image alt="Đúng" source={images.icon_true} style={styles.mark} />;
  if (percentRight === 0) return <Image alt="Sai" source={images.icon_false} style={styles.mark} />;
  if (typeAnswer !== TypeAnswerPDF.TRUE_FALSE) return null;
  // Without a key to compare with, which the server may send as null, there are no marks.
  return answerFreeText?.map((right, place) => {
    // Compares the strings by place. A key of true, true, false, true against the answers true,
    // false, blank, true gives check, times, times, check: a blank is wrong even where the key is
    // false.
    const isRight = userOptionText?.[place] === right;
    return (
      <Icon
        // biome-ignore lint/suspicious/noArrayIndexKey: a statement is known by its place
        key={place}
        name={isRight ? 'check' : 'times'}
        color={isRight ? COLORS.KIDS_RIGHT : COLORS.PINK}
      />
    );
  });
};

/**
 * The index is the place in the report and gives the heading its number. onPhoto receives the
 * address of the pressed photo.
 */
type CardProps = { question: ResultQuestion; index: number; onPhoto: (address: string) => void };

const Card = ({ question, index, onPhoto }: CardProps) => {
  const { score, maxScore, contentNoteTeacher, userImageAnswer } = question;
  const photos = userImageAnswer ?? [];
  // Kept in a variable because it is needed twice, for the lines themselves and for telling
  // whether there are none.
  const lines = answerLines(question);
  // Photos alone count as an answer. A score of 0 and a missing one look the same, as both are
  // shown as 0.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {`❖ Câu ${index + 1} `}
          <Text style={styles.score}>{`(Điểm số:${score ?? 0}/${maxScore ?? 0})`}</Text>
        </Text>
        <Marks question={question} />
      </View>
      <Text style={styles.label}>Câu trả lời của học sinh:</Text>
      <View style={styles.block}>
        {photos.length > 0 && (
          <View style={styles.photos}>
            {photos.map(address => (
              <Pressable
                key={address}
                role="button"
                aria-label="Phóng to ảnh"
                onPress={() => onPhoto(address)}
              >
                <Image source={{ uri: address }} style={styles.photo} />
              </Pressable>
            ))}
          </View>
        )}
        <AnswerLines lines={lines} />
        {lines.length === 0 && photos.length === 0 && <Unanswered />}
      </View>
      {Boolean(contentNoteTeacher) && (
        <>
          <Text style={styles.label}>Nhận xét của giáo viên:</Text>
          <View style={styles.block}>
            <TeacherNote note={contentNoteTeacher ?? ''} />
          </View>
        </>
      )}
    </View>
  );
};

/**
 * Entries without a question are skipped but keep their number: if the second of three is missing,
 * the headings read 1 and 3. Before the report has arrived the list is simply empty.
 */
export const TabAssignment = ({ report }: { report: AssignmentResult | undefined }) => {
  // Reached only when a photo is pressed, by which time the modal has been mounted and has filled
  // it.
  const preview = useRef<ImagePreviewHandle>(null);
  return (
    <>
      <ScrollView style={styles.screen} contentContainerStyle={styles.list}>
        {report?.data?.map(
          ({ dataStandard }, index) =>
            dataStandard && (
              <Card
                // biome-ignore lint/suspicious/noArrayIndexKey: the questions never move
                key={index}
                question={dataStandard}
                index={index}
                onPhoto={address => preview.current?.onShow(address)}
              />
            ),
        )}
      </ScrollView>
      <ImagePreviewModal ref={preview} />
    </>
  );
};

/**
 * The title may shrink, so that a long one wraps and leaves room for the marks beside it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  list: { gap: 10, paddingVertical: 10 },
  card: {
    width: '96%',
    alignSelf: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: COLORS.FADE_BLUE,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...textStyle('bold', 15, COLORS.TEXT), flexShrink: 1 },
  score: { color: '#FFA500' },
  mark: { width: 20, height: 20 },
  label: textStyle('regular', 14, COLORS.TEXT),
  block: { padding: 10, borderRadius: 6, backgroundColor: '#FFF9E3' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 6 },
  photo: { width: 70, height: 70, borderRadius: 4 },
});
