/*
 * Lists the assignments from the store and asks for them anew when the screen opens. The request
 * goes through the slice, which also holds the loading flag, so the screen keeps no list of its
 * own. A tap on a card goes to the shared opener, and its `asked` lays a loading sign over the
 * page until the opener is done.
 */
import { useEffect } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIeltsAssignmentOpener } from '@/components/common/ielts/useIeltsAssignmentOpener';
import { useSteady } from '@/shared/hooks/useSteady';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { Loading } from '@/shared/widgets/Loading';
import { NoData } from '@/shared/widgets/NoData';
import { SchoolHeader } from '@/shared/widgets/SchoolHeader';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getListAssignAction } from '@/store/ielts/slice';
import { IeltsAssignmentItem } from './IeltsAssignmentItem';

/** The IELTS practices and mock tests that the pupil's school gave. */
export const IeltsMission = ({ navigation }: ScreenProps<'IeltsMission'>) => {
  const { background } = useColors();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { itelsMission, isLoadingIMiss } = useAppSelector(state => state.ielts);
  const { openIeltsAssignment, asked } = useIeltsAssignmentOpener();
  // The effect below depends on `load`, so it has to stay the same function between drawings, or
  // each drawing would send another request. `void` drops what `dispatch` returns, because React
  // takes an effect's result for its cleanup.
  const load = useSteady(() => void dispatch(getListAssignAction({})));
  useEffect(load, [load]);

  // While loading, the spinner takes the place of the list, so a reload also unmounts the list and
  // its scroll position is lost.
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      <SchoolHeader
        title="IELTS"
        icon={require('@/asserts/icon/img_ielts.png')}
        tintColor={COLORS.DARK_BLUE}
        navigation={navigation}
      />
      {isLoadingIMiss ? (
        <ActivityIndicator aria-label="Đang tải" color={COLORS._828282} style={styles.wait} />
      ) : (
        <FlatList
          data={itelsMission}
          keyExtractor={({ _id }) => _id}
          renderItem={({ item }) => <IeltsAssignmentItem item={item} open={openIeltsAssignment} />}
          // A failed request leaves an empty list, too.
          ListEmptyComponent={
            <View style={styles.empty}>
              <NoData onReload={load} />
            </View>
          }
          style={styles.list}
          contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom }}
        />
      )}
      <Loading loading={asked !== undefined} overPage />
    </View>
  );
};

/**
 * The first card begins 24 below the header: 16 from the margin here and 8 from the padding of the
 * list's content.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  wait: { marginTop: 40 },
  // The header's picture hangs over its edge: cards would scroll below it.
  list: { marginTop: 16 },
  empty: { marginTop: 60 },
});
