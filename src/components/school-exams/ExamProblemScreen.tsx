/*
 * Lists the tests of one exam and decides where a tap on one leads. A test for another platform is
 * offered on the web; for the others fresh info is fetched, and its status together with the
 * answers kept on this device picks the dialog. A test that may be worked on goes to the readiness
 * check, whose callback opens the rules, and the rest go to the result card. The dialogs are
 * opened through refs, so the screen holds no visible flags for them.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformName } from '@/platform/device-info';
import { useLatest } from '@/shared/hooks/useLatest';
import { useSteady } from '@/shared/hooks/useSteady';
import type { ScreenProps } from '@/shared/navigation/screen';
import { RFFonsize } from '@/shared/theme/sizing';
import { convertTimeDMY } from '@/shared/time';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { dispatchSync } from '@/store/request/dispatchSync';
import { asList } from '@/store/request/slice';
import { getExamDetail, getExamTestInfo } from '@/store/school-exam/slice';
import { TestStatus } from '@/store/school-exam/status';
import type { ExamTestInfo, ExamTestItem } from '@/store/school-exam/types';
import { schoolExamTracker } from '@/store/tracking/schoolExamTracker';
import { confirmOpenWeb } from './confirmOpenWeb';
import { EmptyOrError } from './EmptyOrError';
import { ExamSheet } from './ExamSheet';
import { ExamTestInfoModal } from './ExamTestInfoModal';
import { type ExamTestHandle, ExamTestResultModal } from './ExamTestResultModal';
import { ExamTestRow } from './ExamTestRow';
import { ownAttempt } from './ownAttempt';
import { ReadinessCheckModal, type ReadinessHandle } from './readiness/ReadinessCheckModal';

/** The tests of one exam, and the way into each: check of the device, rules, player. */
export const ExamProblemScreen = ({ navigation, route }: ScreenProps<'ExamSchoolProblem'>) => {
  const { examId, title, timeStart, timeEnd } = route.params;
  const store = useAppStore();
  const ask = useLatest();
  const { loading, response, message } = useAppSelector(({ examSchool }) => examSchool.test);
  // The first render comes before the request, when `loading` can still be false. Until the effect
  // has run, this keeps the list in its loading state instead of showing the empty text.
  const [hasAsked, setAsked] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const readiness = useRef<ReadinessHandle<ExamTestInfo>>(null);
  const rules = useRef<ExamTestHandle>(null);
  const result = useRef<ExamTestHandle>(null);

  // The effect below depends on this function, so it must stay the same one between renders, or
  // each render would ask again.
  const reload = useSteady(() => void store.dispatch(getExamDetail({ examId })));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another exam has tests of its own.
  useEffect(() => {
    reload();
    setAsked(true);
  }, [examId, reload]);

  const open = (info: ExamTestInfo) => {
    // Read only now, after the request, so that a hand-in saved in the meantime counts.
    const { examPlaying, user } = store.getState();
    const isHandedIn = ownAttempt(examPlaying.answerCaches, {
      ...info,
      userId: user.userJwt?.userId,
    })?.isDone;
    // The record on this device overrules a `Doing` from the server: with `isDone` set the result
    // card opens, and without a record, or with one that isn't done, the pupil may continue.
    const mayWork =
      info.status === TestStatus.Todo || (info.status === TestStatus.Doing && !isHandedIn);
    if (mayWork) readiness.current?.show(info);
    else result.current?.show(info);
  };

  const press = async (test: ExamTestItem) => {
    // A missing or empty platform list fails this check too, so such a test goes to the web.
    if (!test.platform?.includes(platformName.toUpperCase())) {
      confirmOpenWeb(test);
      return;
    }
    // A later tap outdates this one, so only the answer to the last tap can open a dialog.
    const isWanted = ask();
    const testId = test.id;
    setAsking(true);
    // A failure becomes null, so that the overlay below is still taken away.
    const info = await dispatchSync(store.dispatch, getExamTestInfo, { testId }).catch(() => null);
    // An outdated tap leaves the flag alone, because the newer one has set it again and will clear
    // it.
    if (!isWanted()) return;
    setAsking(false);
    // The pupil may have moved on to another screen while the info was loading, and no dialog
    // should open over that one.
    if (!info || !navigation.isFocused()) return;
    const event = { action: 'VIEW', testId: info.testId } as const;
    void schoolExamTracker.trackWithProperties('SchoolExam', event, store.dispatch);
    open(info);
  };

  // The store keeps one exam, maybe still the last one.
  const isOwn = response?.examId === examId;
  return (
    <View style={styles.screen}>
      <ExamSheet
        navigation={navigation}
        title={title}
        description={`Thời gian bắt đầu  - ${convertTimeDMY(timeStart)} \nThời gian kết thúc - ${convertTimeDMY(timeEnd)}`}
        styleDes={styles.times}
        data={isOwn ? asList(response.data) : []}
        Row={ExamTestRow}
        onPress={press}
        isLoading={loading || !hasAsked}
        message={message}
        empty={<EmptyOrError title="Hiện tại chưa có bài thi nào đang diễn ra" />}
        onReload={reload}
      />
      <LoadingOverlay isLoading={isAsking} bgColor="transparent" />
      <ReadinessCheckModal ref={readiness} onPress={info => rules.current?.show(info)} />
      <ExamTestInfoModal ref={rules} />
      <ExamTestResultModal ref={result} timeEnd={timeEnd} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  times: { fontSize: RFFonsize(11), lineHeight: RFFonsize(17), textTransform: 'none' },
});
