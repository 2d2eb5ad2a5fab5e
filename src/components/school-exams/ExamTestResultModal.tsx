/*
 * Tells the pupil how a test stands that can't be worked on now. `show` keeps the info and opens
 * the card; a finished test then gets its figures, and another status gets a sentence looked up in
 * `WORDS`. `viewAnswer` limits what is revealed in two separate places, the score rows in
 * `Figures` and the detail button through `mayViewDetail`, so a new value has to be considered in
 * both.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { images } from '@/shared/images';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { TestStatus, ViewAnswerStatus } from '@/store/school-exam/status';
import type { ExamTestInfo } from '@/store/school-exam/types';
import { ExamDialog, examButton, LeaveButton } from './ExamDialog';
import { ItemInfo } from './ItemInfo';

/**
 * The rules card offers the same handle, so the list of tests can pass the info it fetched to
 * either one.
 */
export interface ExamTestHandle {
  /**
   * Replaces the info of an earlier call. There is no counterpart for closing, as the card does
   * that itself.
   */
  show(info: ExamTestInfo): void;
}

/**
 * Serves for `Doing` as well, because the list of tests sends that status here only when the
 * attempt on this device is already handed in.
 */
const COMPLETED = 'Bài làm đã được hoàn thành!';

/** Why there is no result to look at. A state that we don't know gets a card without a text. */
const WORDS: Record<number, string | undefined> = {
  [TestStatus.Doing]: COMPLETED,
  [TestStatus.CheckPoint]: COMPLETED,
  [TestStatus.PendingCheckPointEssay]: COMPLETED,
  [TestStatus.PendingFinish]: COMPLETED,
  [TestStatus.CheckTeacher]: COMPLETED,
  [TestStatus.LockTeacher]: COMPLETED,
  [TestStatus.NotYet]: 'Hiện tại chưa đến giờ làm bài, bạn vui lòng quay trở lại sau!',
  [TestStatus.RetryCheckPoint]:
    'Bài làm đang được yêu cầu chấm lại, bạn vui lòng quay trở lại sau!',
  [TestStatus.NotAnswerUser]: 'Học sinh không gửi đáp án',
};

/**
 * Takes seconds and leaves out a part that is zero: 125 gives "2 phút 5 giây", 120 gives "2 phút"
 * and 45 gives "45 giây". A duration of 0 gives an empty text.
 */
export const timeTaken = (duration: number): string => {
  const minutes = Math.floor(duration / 60);
  const seconds = duration % 60;
  // A part that is zero becomes `false` and is filtered out before the join, so no stray space
  // remains.
  return [minutes > 0 && `${minutes} phút`, seconds > 0 && `${seconds} giây`]
    .filter(Boolean)
    .join(' ');
};

/** By the server's time alone: a phone's clock opens no answers. */
const mayViewDetail = ({ status, viewAnswer, timeServer }: ExamTestInfo, examEnd: number) =>
  status === TestStatus.Finish &&
  (viewAnswer === ViewAnswerStatus.WhenCompleteTest ||
    (viewAnswer === ViewAnswerStatus.WhenCompleteExam && timeServer > examEnd));

const Figures = ({ info }: { info: ExamTestInfo }) => {
  const { totalQuestion, totalCorrect, durationDoing, totalScore, viewAnswer } = info;
  // `NotView` hides the correct answers and the score, while the number of questions and the time
  // taken stay.
  const isScoreShown = viewAnswer !== ViewAnswerStatus.NotView;
  return (
    <>
      <ItemInfo type="Total" label="Tổng số câu" value={totalQuestion} />
      {isScoreShown && <ItemInfo type="True" label="Số câu đúng" value={totalCorrect} />}
      <ItemInfo type="TimeDoing" label="Thời gian làm bài" value={timeTaken(durationDoing)} />
      {isScoreShown && (
        <ItemInfo type="Point" label="Điểm số" value={totalScore} color={COLORS.PURPLE} />
      )}
    </>
  );
};

type Props = {
  ref?: Ref<ExamTestHandle>;
  /** Of the whole exam, in Unix seconds. */
  timeEnd: number;
};

/** Where a test stands that can't be started or continued. */
export const ExamTestResultModal = ({ ref, timeEnd }: Props) => {
  const colors = useColors();
  const navigation = useScreenNavigation();
  const [isVisible, setVisible] = useState(false);
  // Undefined until the first `show`, and kept after `hide` so that the fading card doesn't lose
  // its content.
  const [info, setInfo] = useState<ExamTestInfo>();

  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    show: given => {
      setInfo(given);
      setVisible(true);
    },
  }));
  useOnLeave(hide);

  // Must stay below the hooks, which have to run in the same order on each render.
  if (!info) return null;
  const openDetail = () => {
    hide();
    navigation.navigate('SchoolCoreResult', { testId: info.testId, typeApp: TypeApp.Velmora });
  };
  // With `WhenCompleteExam` the detail button needs a server time strictly after the end: for a
  // `timeEnd` of 1000, 1000 is too early and 1001 is enough. That time came with the info, so a
  // card left open past the end doesn't gain the button until it is shown with new info.
  return (
    <ExamDialog
      isVisible={isVisible}
      buttons={
        <>
          {mayViewDetail(info, timeEnd) && (
            <ButtonSquare title="Chi tiết" onPress={openDetail} containerStyle={examButton} />
          )}
          <LeaveButton onPress={hide} />
        </>
      }
    >
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {info.title}
      </Text>
      <Image source={images.image_competition} style={styles.picture} />
      {info.status === TestStatus.Finish ? (
        <Figures info={info} />
      ) : (
        <Text style={[styles.text, { color: colors.text }]}>{WORDS[info.status]}</Text>
      )}
    </ExamDialog>
  );
};

const styles = StyleSheet.create({
  title: { ...textStyle('bold', 14), textAlign: 'center' },
  picture: { alignSelf: 'center', resizeMode: 'contain' },
  text: { ...textStyle('regular', 16), textAlign: 'center' },
});
