/*
 * Shows the subjects to practise from one of two places in the store: the list loaded by the home
 * tab, or one that this screen requests for the pupil's grade. Which one it is depends on the
 * route's params at first, and a failed home list can be swapped for the screen's own request. The
 * rows are read from the store, while useLoaded supplies only the state of the request and the
 * reload. A tap opens the subject's chapters.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GreetingHeader } from '@/components/common/header/GreetingHeader';
import { HomeHeader } from '@/components/common/header/HomeHeader';
import { chaptersOf } from '@/components/common/practice/chaptersOf';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { RowList } from '@/shared/widgets/RowList';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadedSubjects } from '@/store/practice/loadedSubjects';
import { getListSubjectMoreAction } from '@/store/practice/slice';
import { awaitRequest } from '@/store/request/awaitRequest';
import { PracticeSubjectItem, PracticeSubjectShimmer } from './PracticeSubjectItem';

/**
 * Six rows of shimmer, used for both sources.
 */
const PLACEHOLDERS = [1, 2, 3, 4, 5, 6];

const Title = () => (
  <View style={styles.title}>
    <GreetingHeader title="Bạn muốn luyện tập gì hôm nay ?" />
  </View>
);

/** Subjects to practise. Opened without params, it shows those that the home tab has loaded. */
export const PracticeSubjectScreen = ({ navigation, route }: ScreenProps<'PracticeSubject'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);
  // gradeOfMore says which grade listSubjectMore was loaded for, and is compared below before that
  // list is shown.
  const { listSubject, listSubjectMore, gradeOfMore, isLoadingSubject } = useAppSelector(
    state => state.practice,
  );
  // The params are read on the first render only. After that it changes just once, to false, when
  // the pupil taps reload on the home list's failure.
  const [isOfHome, setOfHome] = useState(route.params === undefined);
  // The key is undefined as long as the home list is in use. Once isOfHome turns false it becomes
  // the grade, and that change is what sets off the screen's own request.
  const { state, reload } = useLoaded(isOfHome ? undefined : gradeId, grade =>
    awaitRequest(dispatch, getListSubjectMoreAction, {
      gradeId: grade,
    }),
  );

  // Empty unless the home list is in use, so the choice below then falls to the other list.
  const ofHome = isOfHome ? loadedSubjects(listSubject) : [];
  // What stands there from before is worth showing while the newest comes, if the grade is right.
  const ofGrade = isOfHome || gradeOfMore === gradeId ? listSubjectMore : [];
  const subjects = ofHome.length > 0 ? ofHome : ofGrade;

  const placeholders = (
    <View style={styles.rows}>
      {PLACEHOLDERS.map(place => (
        <PracticeSubjectShimmer key={place} />
      ))}
    </View>
  );
  // Shown only when there are no subjects. The home list has its own entry because its loading is
  // told by isLoadingSubject and not by the state of useLoaded.
  const empty = {
    waiting: placeholders,
    failed: <LoadFailed onReload={reload} />,
    shown: <NoData />,
    // The home tab couldn't load them: this screen asks for itself.
    ofHome: isLoadingSubject ? placeholders : <LoadFailed onReload={() => setOfHome(false)} />,
  };

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HomeHeader navigation={navigation} back hideLogo />
      <RowList
        data={subjects}
        Row={PracticeSubjectItem}
        onPress={subject => navigation.navigate('PracticeChapter', chaptersOf(subject))}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: 10 + bottom }]}
        ListHeaderComponent={Title}
        ListEmptyComponent={empty[isOfHome ? 'ofHome' : state]}
      />
    </View>
  );
};

/**
 * Shared by rows and placeholders, so the spacing stays the same when the subjects arrive.
 */
const GAP = 12;

/**
 * The title's negative margin cancels the list's padding of 15, which lets the header reach the
 * edges.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { marginHorizontal: -15, marginBottom: 6 },
  rows: { gap: GAP },
  list: { gap: GAP, paddingHorizontal: 15 },
});
