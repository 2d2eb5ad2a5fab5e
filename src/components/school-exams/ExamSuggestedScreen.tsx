/*
 * Fills a tab with a section header that names the screen of the full list and, below it, whatever
 * fits the state of `useExamList`: shimmer, error, empty notice or grid. Pulling the page down and
 * pressing the error message run the same `reload`.
 */
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { TabScreen } from '@/components/common/header/TabScreen';
import { images } from '@/shared/images';
import type { TabProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { ErrorMessage } from '@/shared/widgets/ErrorMessage';
import { NoData } from '@/shared/widgets/NoData';
import { SectionHeader } from '@/shared/widgets/SectionHeader';
import { ExamGridShimmer } from './ExamGridShimmer';
import { SuggestedExamGrid } from './SuggestedExamGrid';
import { useExamList } from './useExamList';

/** The tab with the first school exams. Elsewhere than in the tabs it has a way back. */
export const ExamSuggestedScreen = ({
  navigation,
  route,
}: TabProps & { route: { name: string } }) => {
  const colors = useColors();
  const { isLoading, data, message, reload } = useExamList();

  // The order matters. Loading comes first, so a reload puts the shimmer in place of an old error
  // or grid. The message comes before the check for an empty list, so a failed request without
  // data isn't taken for a pupil without exams.
  const content = () => {
    if (isLoading) return <ExamGridShimmer />;
    if (message) return <ErrorMessage message={message} onPress={reload} />;
    if (data.length === 0) return <NoData />;
    return <SuggestedExamGrid data={data} navigation={navigation} />;
  };
  // `refreshing` stays false because the shimmer already shows that the list is loading.
  return (
    <TabScreen navigation={navigation} back={route.name !== 'ExamSchool'}>
      <ScrollView
        refreshControl={
          <RefreshControl refreshing={false} onRefresh={reload} tintColor={colors.text} />
        }
        contentContainerStyle={styles.body}
      >
        <SectionHeader
          name="Thi thử - thi khảo sát chất lượng"
          color={colors.text}
          source={images.icon_clockExamV3}
          screen="ExamSchoolScreen"
          marginTop={0}
        />
        {content()}
        <View style={styles.gap} />
      </ScrollView>
    </TabScreen>
  );
};

const styles = StyleSheet.create({
  body: { marginHorizontal: 10 },
  gap: { height: 30 },
});
