/*
 * Shows one homework task full screen, gathers the photos of the pupil's work on paper and hands
 * the homework in. Loading gives both the task and an answers object, which usePhotoAnswers turns
 * into the photos and actions for the answer sheet. Handing in starts from the pause dialog:
 * submit settles the photos, lets the pupil decide about those that are lacking, sends the request
 * and replaces this screen with the result. Two refs hold what a running hand-in must read at
 * once, while the states beside them drive the dialogs.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EARLIER } from '@/components/common/assignments/lostHandIns';
import { openResult } from '@/components/common/assignments/resultRoutes';
import {
  askIfHandedIn,
  tellNotHandedIn,
  UNSENT_ANSWERS,
  useHandIn,
} from '@/components/common/assignments/useHandIn';
import { showAlert } from '@/platform/alert';
import { readClaims } from '@/shared/account/claims';
import { alertErrApi, ERROR_TEXT } from '@/shared/alerts';
import { AssignmentType } from '@/shared/constants/enums';
import { useAwake } from '@/shared/hooks/useAwake';
import { useBackButton } from '@/shared/hooks/useBackButton';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { delay } from '@/shared/time';
import { noteServerTime } from '@/shared/trustedNow';
import { LoadingAnimation } from '@/shared/widgets/LoadingAnimation';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { getHomeWorkRequest } from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector, useSenderToken } from '@/store/hooks';
import { submitV2Assignment } from '@/store/school-online/api';
import { useMissing } from '../../shared/useMissing';
import { OpenSheetButton } from '../shared/OpenSheetButton';
import { PlayerHeader } from '../shared/PlayerHeader';
import { AnswerSheet } from './AnswerSheet';
import { PictureHomeworkPauseModal } from './PictureHomeworkPauseModal';
import { loadPhotoHomework, photoAnswersOf } from './photoAnswers';
import { TaskDocument } from './TaskDocument';
import { usePhotoAnswers } from './usePhotoAnswers';

/** Milliseconds until the dialog is gone. */
const AFTER_DIALOG = 350;
/**
 * Tells the pupil that the homework was already in, so photos sent afterwards are no part of it,
 * and that the teacher should hear of any still to be added.
 */
const CAME_TOO_LATE =
  'Bài của bạn đã được nộp từ trước nên không có những ảnh bạn gửi sau đó. Nếu cần nộp thêm ảnh, bạn hãy báo thầy cô.';

/** A task on the whole screen. The pupil does it on paper and hands in photos of that. */
export const HomeWorkCamera = ({ navigation, route }: ScreenProps<'HomeWorkCamera'>) => {
  const { assignId, title } = route.params.itemData;
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);
  const senderToken = useSenderToken();

  // The answers are built from the loaded homework, so the two waits can't run side by side.
  // senderToken is passed on uncalled, so that a later sender can ask for the token at that
  // moment.
  const { state, data, reload } = useLoaded(assignId, async id => {
    const doing = await loadPhotoHomework(id, token);
    noteServerTime(doing.timeServer);
    const { userId } = readClaims(token);
    const answers = await photoAnswersOf(doing, { userId, token: senderToken });
    return { doing, answers };
  });
  const doing = data?.doing;
  const answers = usePhotoAnswers(data?.answers);
  const handIn = useHandIn(assignId);

  const [isOpen, setOpen] = useState(false);
  const [isPaused, setPaused] = useState(false);
  const [isTimeEnd, setTimeEnd] = useState(false);
  const [isSubmitting, setSubmitting] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  // A hand-in begun before the end of the time still holds the old isTimeEnd in its closure. The
  // ref gives it the present value when it has a problem to tell.
  const isOver = useRef(false);
  // Two quick taps can both come before isSubmitting is drawn. The ref is set at once, so the
  // second call of submit returns.
  const isHandingIn = useRef(false);

  useBackButton(() => {});
  // Nothing happens on mount. The cleanup asks for the homework list again, whether the pupil left
  // or the result took this screen's place.
  useEffect(
    () => () => {
      dispatch(getHomeWorkRequest({ token: senderToken(), size: 20 }));
    },
    [dispatch, senderToken],
  );

  const leave = async () => {
    // A photo that the phone is still making smaller is on no record yet.
    setLeaving(true);
    await data?.answers.unfinished.settle();
    setLeaving(false);
    // What couldn't be saved gets another chance, and else waits on the device. What was saved is looked at
    // again, so that it stays away once another device has taken it away.
    void data?.answers.save(true).catch(() => undefined);
    // The pupil may be on another screen after the wait, and going back would then close that one.
    if (navigation.isFocused()) navigation.goBack();
  };
  const exit = () =>
    showAlert('Thông báo', 'Bạn có chắc chắn muốn rời khỏi đây?', [
      { text: 'Đồng ý', onPress: leave },
      { text: 'Ở lại', style: 'cancel' },
    ]);

  const missing = useMissing({ isTimeEnd, onStay: () => setPaused(false) });
  // The phone is kept awake while a hand-in works or waits, but not while the question about
  // lacking photos stands open for the pupil.
  useAwake(isSubmitting && !missing.dialog);

  // The answer sheet closes and the pause dialog opens, which then has no cross, so the pupil
  // can't get back to adding photos.
  const endTime = () => {
    isOver.current = true;
    setTimeEnd(true);
    setOpen(false);
    setPaused(true);
  };

  // Once the time is out the alert offers another try or leaving. The retry opens the pause dialog
  // again, because submit has closed it before telling a refusal.
  const tellProblem = (text: string) => {
    const retry = () => {
      setPaused(true);
      return submit();
    };
    tellNotHandedIn(text, isOver.current ? { retry, leave } : undefined);
  };

  const submit = async () => {
    if (!doing || isHandingIn.current) return;
    isHandingIn.current = true;
    setSubmitting(true);
    try {
      // hasList without hasPhotos means that photos alone are lacking, and the pupil may go
      // without them. A list that isn't saved is no such choice: it ends the hand-in, unless the
      // server has the homework already.
      let { hasPhotos, hasList } = await answers.settle();
      if (hasList && !hasPhotos) {
        if (!(await missing.askMissing('photos', answers.arrive))) return;
        // What has arrived meanwhile belongs on the list.
        ({ hasList } = await answers.settle(0));
      }
      // Handed in elsewhere, or by a press whose reply was lost, the homework takes no more photos.
      const isIn = !hasList && (await askIfHandedIn(assignId, senderToken()));
      if (!hasList && !isIn) {
        if (navigation.isFocused()) alertErrApi(undefined, UNSENT_ANSWERS);
        return;
      }
      // Also runs when isIn is true, so homework that is already in takes the same way to its
      // result.
      const problem = await handIn(sender => submitV2Assignment({ token: sender, assignId }));
      // Another player may have handed it in, one that was left while it waited for a photo.
      const hasLate = data.answers.hasLate();
      // hasLate is read before this, so its answer can't depend on what is forgotten here. After a
      // problem nothing is forgotten, and the next try still has the answers. Both happen even if
      // the pupil has left the screen.
      if (!problem) data.answers.forget();
      if (!navigation.isFocused()) return;
      setPaused(false);
      if (problem) {
        await delay(AFTER_DIALOG);
        tellProblem(problem);
        return;
      }
      const { name, permissionViewResult } = doing;
      openResult(navigation.replace, 'gotoDetailPmg', {
        assignId,
        title: name,
        permissionViewResult,
      });
      // This function runs on after the screen has been replaced, so the alert appears over the
      // result.
      if (isIn || hasLate) {
        await delay(AFTER_DIALOG);
        alertErrApi(undefined, isIn ? CAME_TOO_LATE : EARLIER);
      }
    } catch {
      tellProblem(ERROR_TEXT);
    } finally {
      // Each early return above passes through here too. Otherwise the ref would block later
      // tries.
      isHandingIn.current = false;
      setSubmitting(false);
    }
  };

  // The first file is the task. Without one, task is undefined and the entry of empty for the
  // loading state fills the body.
  const [task] = doing?.listFile ?? [];
  const empty = {
    waiting: <LoadingAnimation />,
    failed: <LoadFailed onReload={reload} />,
    shown: <NoData onReload={reload} />,
  };

  // Just an exam gets an end time, start plus duration: a start of 1000 and a duration of 900 give
  // 1900. The pause dialog hides while the question about photos is open, so the two never stand
  // on each other.
  return (
    <View style={styles.screen}>
      <PlayerHeader
        tag="Camera"
        endTime={
          doing?.assignmentType === AssignmentType.exam
            ? doing.startTime + doing.duration
            : undefined
        }
        onEnd={endTime}
        onPause={() => setPaused(true)}
      />
      <View style={styles.body}>
        {task ? <TaskDocument address={task} /> : <View style={styles.empty}>{empty[state]}</View>}
        {doing && <OpenSheetButton onPress={() => setOpen(true)} />}
      </View>
      {isOpen && (
        <AnswerSheet
          photos={answers.photos}
          isChoosing={answers.isChoosing}
          onClose={() => setOpen(false)}
          onAdd={answers.add}
          onRemove={answers.remove}
          onRetry={answers.retry}
        />
      )}
      <PictureHomeworkPauseModal
        visible={isPaused && !missing.dialog}
        title={doing?.name ?? title}
        isTimeEnd={isTimeEnd}
        isReady={Boolean(doing)}
        isSubmitting={isSubmitting}
        isLeaving={isLeaving}
        onClose={() => setPaused(false)}
        handleFinish={submit}
        handleExit={exit}
      />
      {missing.dialog}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  body: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
