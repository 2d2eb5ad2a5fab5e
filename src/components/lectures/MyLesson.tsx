import { RefreshControl, StyleSheet, View } from 'react-native';
import { DocumentCardList } from '@/components/common/documents/DocumentCardList';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useColors } from '@/shared/theme/colorMode';
import { LoadFailed } from '@/shared/widgets/NoData';
import { SectionHeader } from '@/shared/widgets/SectionHeader';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import { getDocumentRequest, getSubjectRequest } from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { CardPlaceholders, LectureCardList } from './LectureCardList';
import { LecturePage } from './LecturePage';
import { SubjectChips } from './SubjectChips';
import { useSubjectCourses } from './useSubjectCourses';

const Placeholders = () => (
  <View style={styles.placeholders}>
    <View style={styles.chips}>
      {[1, 2, 3, 4, 5, 6].map(place => (
        <ShimmerBar key={place} autoRun width={83} height={32} style={styles.round} />
      ))}
    </View>
    <ShimmerBar autoRun height={24} style={styles.title} />
    <CardPlaceholders />
    <ShimmerBar autoRun height={24} style={styles.title} />
    {[1, 2, 3, 4, 5].map(place => (
      <ShimmerBar key={place} autoRun width={1000} height={91} style={styles.row} />
    ))}
  </View>
);

/** The way from the classroom to its lectures and materials. */
export const MyLesson = () => {
  const colors = useColors();
  const dispatch = useAppDispatch();
  const subjects = useAppSelector(state => state.digitalReducer.subject);
  const documents = useAppSelector(state => state.digitalReducer.document);
  const { code, setCode, courses, ...loaded } = useSubjectCourses();
  const { state, isBusy, reload } = useLoaded('lectures', async () => {
    await awaitRequest(dispatch, getSubjectRequest, {});
    await awaitRequest(dispatch, getDocumentRequest, {});
  });

  return (
    <LecturePage title="Bài giảng số và Học liệu số đa phương tiện">
      {state === 'waiting' ? (
        <Placeholders />
      ) : (
        <DocumentCardList
          data={documents}
          refreshControl={
            <RefreshControl refreshing={isBusy} onRefresh={reload} tintColor={colors.text} />
          }
          ListHeaderComponent={
            // The list's rows keep a distance from the edge, these have their own.
            <View style={styles.head}>
              <SubjectChips subjects={subjects} chosen={code} onChoose={setCode} />
              <View style={styles.section}>
                <SectionHeader
                  name="Bài giảng số của tôi"
                  source={require('@/asserts/icon/classroom/section_lecture.png')}
                  color={colors.text}
                  screen="DigitalLesson"
                  marginTop={0}
                />
              </View>
              <LectureCardList
                data={courses}
                loading={courses.length === 0 && loaded.state === 'waiting'}
                onReload={loaded.state === 'failed' ? loaded.reload : undefined}
              />
              <View style={styles.section}>
                <SectionHeader
                  name="Học liệu số đa phương tiện"
                  source={require('@/asserts/icon/classroom/section_document.png')}
                  color={colors.text}
                  screen="DetailCourseWare"
                  marginTop={0}
                />
              </View>
            </View>
          }
          ListEmptyComponent={state === 'failed' ? <LoadFailed onReload={reload} /> : undefined}
          ListFooterComponent={<View style={styles.foot} />}
        />
      )}
    </LecturePage>
  );
};

const styles = StyleSheet.create({
  placeholders: { flex: 1, gap: 16, overflow: 'hidden' },
  chips: { flexDirection: 'row', gap: 8, paddingHorizontal: 15 },
  round: { borderRadius: 8 },
  title: { marginHorizontal: 15, borderRadius: 4 },
  row: { maxWidth: '100%', marginHorizontal: 15, borderRadius: 10 },
  head: { marginHorizontal: -15 },
  section: { paddingHorizontal: 15 },
  foot: { height: 30 },
});
