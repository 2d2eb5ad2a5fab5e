import { useCallback, useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed } from '@/shared/widgets/NoData';
import { SlideUpAnim } from '@/shared/widgets/SlideUpAnim';
import { TextLink } from '@/shared/widgets/TextLink';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchProcessHistoryRequest, fetchUserOverviewRequest } from '@/store/progress/slice';
import { PracticeActivityCard, TestActivityCard } from './ActivityCards';
import { StatisticCard } from './StatisticCard';

/** A first page with fewer rows is all there is to see. */
const SHORT = 5;
/** Rows that enter one after another. */
const ENTERING = 7;

/** What a pupil has done so far, newest first. */
export const ProcessHistoryScreen = ({ navigation }: ScreenProps<'ProcessHistoryScreen'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { userInfomation, listProcess, timeStamp, isLoading, isLoadmoreEnd } = useAppSelector(
    state => state.process,
  );
  const load = useCallback(() => {
    dispatch(fetchUserOverviewRequest({}));
    dispatch(fetchProcessHistoryRequest({ timestamp: 0 }));
  }, [dispatch]);
  useEffect(load, [load]);
  // An empty history ends with its first page.
  const isFailed = !isLoading && !isLoadmoreEnd && listProcess.length === 0;

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBack title="Thống kê & Tiến trình" color={COLORS.WHITE} navigation={navigation} />
      <FlatList
        data={listProcess.filter(({ dataProblem, dataTest }) => dataProblem ?? dataTest)}
        keyExtractor={({ timeLine }, place) => `${timeLine} ${place}`}
        ListHeaderComponent={<StatisticCard statistic={userInfomation} />}
        renderItem={({ item: { dataProblem, dataTest }, index }) => {
          const card = dataProblem ? (
            <PracticeActivityCard problem={dataProblem} />
          ) : (
            dataTest && <TestActivityCard test={dataTest} />
          );
          return index < ENTERING ? (
            <SlideUpAnim delay={80 + 80 * index}>{card}</SlideUpAnim>
          ) : (
            (card ?? null)
          );
        }}
        ListEmptyComponent={
          isFailed ? (
            <View style={[styles.failed, { backgroundColor: colors.colorItemProgress }]}>
              <LoadFailed onReload={load} />
            </View>
          ) : undefined
        }
        ListFooterComponent={
          <View style={styles.foot}>
            <Loading loading={isLoading} />
            {!isLoading && !isLoadmoreEnd && listProcess.length > SHORT && (
              <TextLink
                title="Xem thêm"
                onPress={() => dispatch(fetchProcessHistoryRequest({ timestamp: timeStamp }))}
              />
            )}
          </View>
        }
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  list: { width: '100%', maxWidth: 720, alignSelf: 'center' },
  failed: { marginHorizontal: 15, borderRadius: 4 },
  foot: { height: 64, alignItems: 'center', justifyContent: 'center' },
});
