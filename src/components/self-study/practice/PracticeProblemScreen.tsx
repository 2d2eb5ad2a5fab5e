/*
 * Lists the practices of a chapter and opens a modal with the details of the one tapped. The list
 * is loaded through the store by chapter id, and again whenever the screen is returned to. The
 * load's state decides between overlay, failure and an empty list.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type PracticeInfoHandle,
  PracticeInfoModal,
} from '@/components/common/practice/PracticeInfoModal';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { useAppDispatch } from '@/store/hooks';
import { getListExeciseStartAction } from '@/store/practice/slice';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { BackTitleHeader } from '../BackTitleHeader';
import { ProgressList } from './ProgressList';

/** The practices of one chapter. */
export const PracticeProblemScreen = ({ route }: ScreenProps<'PracticeProblem'>) => {
  const { problemHiearchyId, title } = route.params;
  const dispatch = useAppDispatch();
  // The modal is driven by calls and not by props: a tap calls show with the code and the trimmed
  // name.
  const modal = useRef<PracticeInfoHandle>(null);
  // isReload goes along with the action, so the request itself can tell a repeat from a first
  // load.
  const { state, data, reload } = useLoaded(problemHiearchyId, async (_id, isReload) => {
    const reply = await awaitRequest(dispatch, getListExeciseStartAction, {
      problemHiearchyId,
      isReload,
    });
    return asList(reply.listProblem);
  });
  // A practice may have been done in the meantime, which changes the progress shown here.
  useOnReturn(reload);

  // Keyed by the load's state. Nothing stands in the list while waiting, because the overlay is
  // shown then.
  const empty = { waiting: undefined, failed: <LoadFailed onReload={reload} />, shown: <NoData /> };
  return (
    <View style={styles.screen}>
      <BackTitleHeader title={title} bgColor={COLORS.WHITE} viewDark />
      <ProgressList
        data={data ?? []}
        onPress={({ problemCode, name }) => modal.current?.show(problemCode, name?.trim())}
        empty={empty[state]}
      />
      <LoadingOverlay isLoading={state === 'waiting'} bgColor="transparent" />
      <PracticeInfoModal ref={modal} />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.WHITE } });
