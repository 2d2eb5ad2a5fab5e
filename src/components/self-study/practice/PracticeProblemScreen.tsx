import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '@/shared/hooks/useLatest';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { NoData } from '@/shared/widgets/NoData';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getListExeciseStartAction } from '@/store/practice/slice';
import { dispatchSync } from '@/store/request/dispatchSync';
import {
  type PracticeInfoHandle,
  PracticeInfoModal,
} from '../../common/practice/PracticeInfoModal';
import { BackTitleHeader } from '../BackTitleHeader';
import { ProgressList } from './ProgressList';

/** The practices of one chapter. */
export const PracticeProblemScreen = ({ route }: ScreenProps<'PracticeProblem'>) => {
  const { problemHiearchyId, title } = route.params;
  const dispatch = useAppDispatch();
  const listProblem = useAppSelector(state => state.practice.listProblem);
  const ask = useLatest();
  const modal = useRef<PracticeInfoHandle>(null);
  /** Until the chapter has answered, the store may hold another one's practices. */
  const [loadedId, setLoadedId] = useState<string>();
  const isLoading = loadedId !== problemHiearchyId;

  const load = async (isReload: boolean) => {
    const isNewest = ask();
    if (!isReload) setLoadedId(undefined);
    await dispatchSync(dispatch, getListExeciseStartAction, { problemHiearchyId, isReload }).catch(
      () => undefined,
    );
    if (isNewest()) setLoadedId(problemHiearchyId);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link may bring another chapter.
  useEffect(() => {
    void load(false);
  }, [problemHiearchyId]);
  useOnReturn(() => void load(true));

  return (
    <View style={styles.screen}>
      <BackTitleHeader title={title} bgColor={COLORS.WHITE} viewDark />
      <ProgressList
        data={isLoading ? [] : listProblem}
        onPress={({ problemCode, name }) => modal.current?.show(problemCode, name?.trim())}
        empty={isLoading ? undefined : <NoData onReload={() => void load(false)} />}
      />
      <LoadingOverlay isLoading={isLoading} bgColor="transparent" />
      <PracticeInfoModal ref={modal} />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.WHITE } });
