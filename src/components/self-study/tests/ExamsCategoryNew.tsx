import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MARKING_TEXT } from '@/components/common/tests/beginTest';
import { type OpenedTest, useTestOpener } from '@/components/common/tests/useTestOpener';
import { alertNetwork } from '@/shared/alerts';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { MoreFoot } from '@/shared/widgets/MoreFoot';
import { LoadFailed, ReloadLink } from '@/shared/widgets/NoData';
import { RowList } from '@/shared/widgets/RowList';
import { showToast } from '@/shared/widgets/Toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { getHashtagsListRequest } from '@/store/self-study-exams/slice';
import { BackTitleHeader } from '../BackTitleHeader';
import { EmptyTestView } from './EmptyTestView';
import { HashtagPicker, PickerDDTypes } from './HashtagPicker';
import { TestCategoryItem } from './TestCategoryItem';
import { TestResultModal } from './TestResultModal';
import { useTestPages } from './useTestPages';

const tellMarking = () => showToast('success', 'Thông báo', MARKING_TEXT);

/** The tests of a subject, to be filtered, started, continued and looked at again. */
export const ExamsCategoryNew = ({ route }: ScreenProps<'TestCategory'>) => {
  const { subjectName } = route.params;
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);
  const hashtagsList = useAppSelector(state => state.selfStudyExamsCategoryReducer.hashtagsList);
  const { hashtags, setHashtags, ...list } = useTestPages(route.params);

  const [doneTest, setDoneTest] = useState<OpenedTest>();
  const [isResultShown, setResultShown] = useState(false);
  const { askAndOpenTest, asked, testModals } = useTestOpener({
    onDone: test => {
      setDoneTest(test);
      setResultShown(true);
    },
    onMarking: tellMarking,
    onOther: tellMarking,
    onUnknown: alertNetwork,
    onClose: list.reload,
  });

  const filters = useLoaded(
    'hashtags',
    () => awaitRequest(dispatch, getHashtagsListRequest, {}),
    token,
  );
  const reload = () => {
    list.reload();
    if (filters.state === 'failed') filters.reload();
  };

  const empty = {
    waiting: undefined,
    failed: <LoadFailed onReload={reload} />,
    shown: <EmptyTestView />,
  };
  // With the tests missing too, the link under these asks for both.
  const lacksFilters =
    filters.state === 'failed' && hashtagsList.length === 0 && list.state === 'shown';
  const filter = { data: hashtagsList, chosen: hashtags, onChange: setHashtags };
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <BackTitleHeader title={`Đề thi ${subjectName}`} bgColor={COLORS.DARK_BLUE} />
      <View style={styles.filters}>
        {lacksFilters ? (
          <ReloadLink onReload={filters.reload} />
        ) : (
          <>
            <HashtagPicker {...filter} type={PickerDDTypes.PROV} />
            <HashtagPicker {...filter} type={PickerDDTypes.EXAM} />
          </>
        )}
      </View>
      <RowList
        data={list.rows}
        Row={TestCategoryItem}
        onPress={test => void askAndOpenTest(test)}
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
        ListEmptyComponent={empty[list.state]}
        ListFooterComponent={
          list.rows.length > 0 ? (
            <MoreFoot hasMore={list.hasMore} isLoading={list.isBusy} onPress={list.loadMore} />
          ) : undefined
        }
      />
      <LoadingOverlay
        isLoading={list.state === 'waiting' || asked !== undefined}
        bgColor="transparent"
      />
      {testModals}
      {doneTest && (
        <TestResultModal
          currentExam={doneTest}
          modalVisible={isResultShown}
          color={COLORS.DARK_BLUE}
          closeModal={() => {
            setResultShown(false);
            list.reload();
          }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  filters: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  list: { gap: 12, paddingHorizontal: 16 },
});
