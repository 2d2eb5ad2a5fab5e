import { useEffect } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTestOpener } from '@/components/common/tests/useTestOpener';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { InternationalType } from '@/shared/constants/enums';
import { useLoadedPages } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { MoreFoot } from '@/shared/widgets/MoreFoot';
import { LoadFailed } from '@/shared/widgets/NoData';
import { ScreenCallbacks } from '@/shared/widgets/ScreenCallbacks';
import { useAppSelector } from '@/store/hooks';
import { acceptData } from '@/store/request/accept';
import { asList } from '@/store/request/slice';
import { testApi } from '@/store/test/api';
import { TestStatus } from '@/store/test/status';
import { CollapsingTitleScreen } from '../CollapsingTitleScreen';
import { EmptyTestView } from '../tests/EmptyTestView';
import { CompetitionTestRow } from './CompetitionTestRow';

const FIRST_PAGE = 10;

type Params = ScreenProps<'AmcbebrashPractice'>['route']['params'];

/** The tests of a category. Those that came with the route stand in for a first page that doesn't. */
const useCategory = ({ testCategoryId, data: given }: Params['itemData']) => {
  const token = useAppSelector(state => state.auth.token);
  const askPage = async (page: number) => {
    const reply =
      testCategoryId &&
      (await testApi.getCategoryDetailByTestCategoryId(token, testCategoryId, null, page));
    try {
      // Null is an outage here.
      if (!reply) throw new Error('No page of tests');
      return asList(acceptData(reply));
    } catch (error) {
      if (page === 0 && given) return given;
      throw error;
    }
  };
  const fullPage = (page: number) => (page === 0 ? FIRST_PAGE : 1);
  return useLoadedPages(testCategoryId, askPage, fullPage);
};

/** Tests to practise for a contest, or those that a link suggests. */
export const CompetitionTestList = ({
  route,
}: ScreenProps<'AmcbebrashPractice' | 'InternalDetail' | 'TestDetail'>) => {
  const { itemData, title, internationalType } = route.params;
  const { bottom } = useSafeAreaInsets();
  const { rows, state, isBusy, hasMore, reload, loadMore } = useCategory(itemData);
  const { askAndOpenTest, testModals } = useTestOpener();

  useEffect(() => {
    ScreenCallbacks.updateCategory = reload;
    return () => {
      // Another list may have put its own there meanwhile.
      if (ScreenCallbacks.updateCategory === reload) ScreenCallbacks.updateCategory = () => {};
    };
  }, [reload]);

  const empty = {
    waiting: undefined,
    failed: <LoadFailed onReload={reload} />,
    shown: <EmptyTestView />,
  };
  const isContest =
    internationalType === InternationalType.amc || internationalType === InternationalType.bebras;
  return (
    <View style={styles.screen}>
      <CollapsingTitleScreen
        title={title}
        height={0.35 * SCREEN_WIDTH}
        foreground={
          <View style={styles.head}>
            <Text role="heading" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <Image source={require('@/asserts/images/self-learning/Icon_Person_exa2.png')} />
          </View>
        }
        data={rows}
        keyExtractor={({ testId }) => testId}
        renderItem={({ item }) => (
          <CompetitionTestRow
            item={item}
            hidesAttempts={isContest}
            // A test whose state can't be told counts as new: the guide asks again before it starts it.
            onPress={() => askAndOpenTest(item, TestStatus.start)}
          />
        )}
        ListEmptyComponent={empty[state]}
        ListFooterComponent={
          <View style={{ paddingBottom: bottom }}>
            {rows.length > 0 && (
              <MoreFoot hasMore={hasMore} isLoading={isBusy} onPress={loadMore} />
            )}
          </View>
        }
      />
      <LoadingOverlay isLoading={state === 'waiting'} bgColor="transparent" />
      {testModals}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingLeft: 20,
    paddingRight: 10,
  },
  title: {
    width: (SCREEN_WIDTH * 2) / 3 - 20,
    marginBottom: 16,
    ...textStyle('bold', RFFonsize(20), COLORS.WHITE),
  },
});
