/*
 * Shows the rules of a test and leads from there into the player. `show` keeps the given info,
 * opens the card and fetches the exam's config alongside. The main button continues a running
 * attempt at once; for a new one it asks the server for a start, keeps a local record of the
 * attempt and then navigates. Two `useLatest` guards, one for each request, let `hide` outdate
 * answers that arrive after the card has closed.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useLatest } from '@/shared/hooks/useLatest';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { SUPPORT_HOTLINE } from '@/shared/settings';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { getUserAnswerCachePayload, recordOf } from '@/store/answers/records';
import { saveUserCacheAnswerAction } from '@/store/exam-playing/slice';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { dispatchSync } from '@/store/request/dispatchSync';
import { getExamConfig, getExamTestStart } from '@/store/school-exam/slice';
import { TestStatus } from '@/store/school-exam/status';
import type { ExamTestInfo } from '@/store/school-exam/types';
import { schoolExamTracker } from '@/store/tracking/schoolExamTracker';
import { ExamDialog, examButton, LeaveButton } from './ExamDialog';
import type { ExamTestHandle } from './ExamTestResultModal';
import { ItemInfo } from './ItemInfo';
import { showAlertError } from './showAlertError';

/** The action that leads into the player, by the state of the attempt. */
const STARTS: Record<number, { title: string; description: string; color?: string } | undefined> = {
  [TestStatus.Todo]: {
    title: 'Bắt đầu',
    description: 'Hãy bình tĩnh, cẩn thận và làm bài một cách thông minh bạn nhé!',
  },
  [TestStatus.Doing]: {
    title: 'Tiếp tục',
    description: 'Bài thi vẫn chưa được hoàn thành. Bạn hãy cố gắng hoàn thành bài thi nhé.',
    color: COLORS.RED,
  },
};

/**
 * The line about two thirds of the time needs a `canSubmitAnytime` of exactly 0; a missing value
 * leaves it out.
 */
const Rules = ({ canSubmitAnytime }: ExamTestInfo) => (
  <View style={styles.rules}>
    <Image source={require('@/asserts/icon/icon_rules_warning.png')} style={styles.warning} />
    <Text style={styles.rulesTitle}>Trước khi làm bài các em chú ý tuân thủ quy định sau :</Text>
    <Text style={styles.rule}>- Chỉ được làm trên một thiết bị</Text>
    {canSubmitAnytime === 0 && (
      <Text style={styles.rule}>- Sau khi hết 2/3 thời gian làm bài, em mới được nộp bài thi.</Text>
    )}
    <Text style={styles.rule}>- Em phải nhấn vào nút "Nộp bài" để hoàn thành bài thi.</Text>
    <Text style={styles.rule}>
      - Hãy gọi hotline {SUPPORT_HOTLINE} (nhánh số 1) nếu em cần hỗ trợ về mặt kỹ thuật.
    </Text>
  </View>
);

/** The rules of a test, and the way into it. */
export const ExamTestInfoModal = ({ ref }: { ref?: Ref<ExamTestHandle> }) => {
  const colors = useColors();
  const navigation = useScreenNavigation();
  const store = useAppStore();
  const open = useLatest();
  // Kept apart from `open`: with a single guard, pressing start would outdate the config request
  // and swallow its error.
  const begin = useLatest();
  // Comes from the store, so there is no local flag to reset when a start fails.
  const isStarting = useAppSelector(({ examSchool }) => examSchool.start.loading);
  const [isVisible, setVisible] = useState(false);
  // Stays set after `hide`, so the card keeps its text while the modal fades out.
  const [info, setInfo] = useState<ExamTestInfo>();

  // The two calls drop their results on purpose. They only outdate earlier ones, so that a late
  // error raises no alert and a late start doesn't pull the pupil into the player.
  const hide = () => {
    open();
    begin();
    setVisible(false);
  };
  useOnLeave(hide);
  useImperativeHandle(ref, () => ({
    show: given => {
      setInfo(given);
      setVisible(true);
      const isOpen = open();
      dispatchSync(store.dispatch, getExamConfig, { testId: given.testId }).catch(error => {
        // The pupil may be at the first question by now.
        if (isOpen()) showAlertError(error);
      });
    },
  }));

  const start = info && STARTS[info.status];
  if (!start) return null;
  const { testId, title, status, duration, totalQuestion } = info;

  const enter = (action: 'START' | 'CONTINUES') => {
    void schoolExamTracker.trackWithProperties('SchoolExam', { action, testId }, store.dispatch);
    // Closes the card first, so that the modal doesn't stay above the player. It also outdates
    // both guards, which is why `press` has to check its own before it calls `enter`.
    hide();
    navigation.navigate('SchoolCorePlaying', { testId, typeApp: TypeApp.Velmora });
  };

  /** Player, hand-in and lists find the attempt by this record. */
  const keepAttempt = (attempt: Pick<ExamTestInfo, 'logId' | 'testId'>) => {
    // Read from the store at this moment, since the records may have changed while the start
    // request was running.
    const { examPlaying, user } = store.getState();
    // A start whose reply was lost is answered with the same attempt again.
    if (recordOf(examPlaying.answerCaches, attempt)) return;
    // Reached only when the attempt has no record yet, so answers already kept for it are not
    // replaced by a fresh one.
    const record = getUserAnswerCachePayload({
      examTestInfo: { ...attempt, title },
      userId: user.userJwt?.userId,
      userName: user.userJwt?.userName,
      isStartTime: true,
    });
    store.dispatch(saveUserCacheAnswerAction(record));
  };

  const press = async () => {
    // A running attempt needs neither a start request nor a new record.
    if (status === TestStatus.Doing) {
      enter('CONTINUES');
      return;
    }
    const isWanted = begin();
    try {
      const attempt = await dispatchSync(store.dispatch, getExamTestStart, { testId });
      // Kept even if the card was closed during the request, because the server has started the
      // attempt by now. Only the step into the player depends on `isWanted`: a pupil who left in
      // the meantime stays where they are and still has the record.
      keepAttempt(attempt);
      if (isWanted()) enter('START');
    } catch (error) {
      if (isWanted()) showAlertError(error);
    }
  };

  // The figures have different limits: a `totalQuestion` of 0 hides its row, while a `duration` of
  // 0 still shows one and only a negative duration is left out.
  return (
    <ExamDialog
      isVisible={isVisible}
      buttons={
        <>
          <ButtonSquare
            title={start.title}
            isLoading={isStarting}
            onPress={press}
            containerStyle={examButton}
          />
          <LeaveButton isLoading={isStarting} onPress={hide} />
        </>
      }
    >
      <Text role="heading" numberOfLines={2} style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
      <Text style={[styles.description, { color: start.color ?? colors.textIntro }]}>
        {start.description}
      </Text>
      {totalQuestion > 0 && <ItemInfo type="Total" label="Tổng số câu" value={totalQuestion} />}
      {duration >= 0 && <ItemInfo type="TimeDoing" label="Thời gian làm bài" value={duration} />}
      <Rules {...info} />
    </ExamDialog>
  );
};

const styles = StyleSheet.create({
  title: { ...textStyle('bold', 20), textAlign: 'center' },
  description: { ...textStyle('regular', 14), fontStyle: 'italic', textAlign: 'center' },
  rules: {
    gap: 6,
    marginTop: 8,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#69D8FC',
    borderRadius: 10,
    backgroundColor: '#D6F5FF',
  },
  warning: { position: 'absolute', right: 6, bottom: 6, opacity: 0.6 },
  rulesTitle: textStyle('bold', 14, '#F16219'),
  rule: textStyle('regular', 14, COLORS.TEXT),
});
