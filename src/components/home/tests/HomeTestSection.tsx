import { StyleSheet, View } from 'react-native';
import { useTestOpener } from '@/components/common/tests/useTestOpener';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { MorePill } from '@/shared/widgets/MorePill';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { useAppStore } from '@/store/hooks';
import { SubjectChips } from './SubjectChips';
import { TestCard, TestCardShimmer } from './TestCard';
import { SHOWN_TESTS, useSubjectTests } from './useSubjectTests';

const placeholders = Array.from({ length: SHOWN_TESTS }, (_, place) => place);

/** A few tests of one subject, and the way to all of them. */
export const HomeTestSection = () => {
  const navigation = useScreenNavigation();
  const store = useAppStore();
  const { state, isBusy, tests, reload, isWaiting, subjects, subject, chosen, choose } =
    useSubjectTests();
  const { askAndOpenTest, asked, testModals } = useTestOpener();
  const names = isWaiting ? placeholders.map(() => '') : subjects.map(({ name }) => name);

  const openAll = () => {
    const gradeId = store.getState().user.userJwt?.gradeId;
    if (!subject || !gradeId) return;
    navigation.navigate('TestCategory', {
      gradeId,
      subjectId: subject.id,
      subjectName: subject.name,
      statusbar: 'light-content',
    });
  };

  const empty = {
    waiting: placeholders.map(place => <TestCardShimmer key={place} />),
    failed: <LoadFailed onReload={reload} />,
    // An error record counts as an empty list here.
    shown: <NoData onReload={reload} />,
  };
  return (
    <>
      {names.length > 0 ? (
        <>
          <SubjectChips names={names} chosen={chosen} onChoose={choose} />
          <View style={styles.list}>
            {tests.length > 0
              ? tests.map(test => (
                  <TestCard
                    key={test.testId}
                    test={test}
                    isOpening={test.testId === asked}
                    onPress={() => askAndOpenTest({ testId: test.testId })}
                  />
                ))
              : empty[isBusy ? 'waiting' : state]}
          </View>
          <MorePill onPress={openAll} />
        </>
      ) : (
        <NoData />
      )}
      {testModals}
    </>
  );
};

const styles = StyleSheet.create({
  list: { gap: 12, marginTop: 16, paddingHorizontal: 15 },
});
