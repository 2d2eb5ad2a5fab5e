import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAssignmentOpener } from '@/components/common/assignments/useAssignmentOpener';
import { Globals } from '@/shared/globals';
import { useAfterAbsence } from '@/shared/hooks/useAfterAbsence';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { useSteady } from '@/shared/hooks/useSteady';
import { isSameId } from '@/shared/ids';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { HomeworkHeader } from '@/shared/widgets/HomeworkHeader';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { getHomeWorkRequest } from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { judgeStatus } from '@/store/request/createSaga';
import { asList } from '@/store/request/slice';
import { fetchListHomeWorkAction } from '@/store/school-online/slice';
import { HomeworkReloadPanel } from './HomeworkReloadPanel';
import { HomeworkTabs } from './HomeworkTabs';

/** The homework of one class. From a notification it opens the assignment that this is about. */
export const HomeworkListScreen = ({ navigation, route }: ScreenProps<'ListHomeWork'>) => {
  const { params } = route;
  const { idClass, name, subjectCode: subjectId } = params;
  const colors = useColors();
  const dispatch = useAppDispatch();
  const { openAssignment, assignmentModals } = useAssignmentOpener('list');
  const [hasFailed, setFailed] = useState(false);
  const ask = useLatest();

  /** The notified assignment, until a list that may hold it has come. */
  const notified = useRef<string>(undefined);
  const expectNotified = () => {
    notified.current = params.goFrom === 'notification' ? params.assignId : undefined;
  };
  useEffect(expectNotified, [params]);
  const submitted = useAppSelector(({ assigmentPlaying: { loadingSubmit, assignId } }) =>
    loadingSubmit ? assignId : undefined,
  );
  const lastSubmitted = useRef(submitted);
  useEffect(() => {
    if (submitted) lastSubmitted.current = submitted;
  }, [submitted]);

  const load = async (classId: string) => {
    const isNewest = ask();
    dispatch(getHomeWorkRequest({ size: 20 }));
    try {
      const reply = await awaitRequest(dispatch, fetchListHomeWorkAction, { classId });
      judgeStatus({ isList: true })(reply);
      if (isNewest()) setFailed(false);
      return asList(reply.data);
    } catch (error) {
      if (isNewest()) setFailed(true);
      throw error;
    }
  };
  const { state, data, isBusy, reload } = useLoaded(idClass, load, params);

  const getDataListHomeWork = useSteady((reopen?: boolean) => {
    if (reopen) expectNotified();
    reload();
  });
  const offerReload = () => {
    Globals.updateListHomework = getDataListHomeWork;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the function never changes.
  useEffect(offerReload, []);
  useOnReturn(() => {
    // Another list may have been open meanwhile.
    offerReload();
    // Whoever came by a message finds the card again, now with what became of the homework.
    if (isSameId(lastSubmitted.current, params.assignId)) expectNotified();
    lastSubmitted.current = undefined;
    reload();
  });
  useAfterAbsence(reload);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list that comes.
  useEffect(() => {
    if (!data) return;
    const wanted = notified.current;
    const found = wanted && data.find(({ assignId }) => isSameId(assignId, wanted));
    notified.current = undefined;
    // Never over the player or result that the pupil has gone on to.
    if (found && navigation.isFocused()) openAssignment({ ...found, subjectId });
  }, [data]);

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <HomeworkHeader navigation={navigation} title={name} />
      <View style={styles.screen}>
        {data && (
          <HomeworkTabs
            data={data}
            isRefreshing={isBusy}
            onPress={item => openAssignment({ ...item, subjectId })}
            onRefresh={reload}
          />
        )}
        {hasFailed && <HomeworkReloadPanel isBusy={isBusy} onReload={reload} />}
      </View>
      <LoadingOverlay isLoading={state === 'waiting'} bgColor="transparent" />
      {assignmentModals}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
