import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { HtmlView } from '@/shared/widgets/HtmlView';
import { useAppSelector } from '@/store/hooks';
import { ChapterLessonList } from './ChapterLessonList';
import { CourseCard } from './CourseCard';
import type { KnownCourse } from './CourseFacts';
import { CourseTopics, useTopics } from './CourseTopics';
import { LecturePage } from './LecturePage';
import { useCourse } from './useCourse';
import { whileAbsent } from './whileAbsent';

const TABS = ['Giới thiệu', 'Nội dung', 'Tài liệu liên quan', 'Thảo luận'];
const DOCUMENTS = 2;

/** Somebody who comes for the documents brings no card: a list may have one. */
const useListedCourse = (id: string): KnownCourse =>
  useAppSelector(({ digitalReducer: { classDigital, courseById } }) =>
    [classDigital, courseById].flatMap(list => list ?? []).find(({ _id }) => _id === id),
  ) ?? {};

/** What a course is about, and the way to its lessons. */
export const LectureElectronicInfoScreen = ({
  navigation,
  route: { params },
}: ScreenProps<'DetailLesson'> | ScreenProps<'ElectronicLectures'>) => {
  const isOpenedForDocuments = 'data' in params;
  const id = isOpenedForDocuments ? params.idItem : params.item._id;
  const listed = useListedCourse(id);
  const item = isOpenedForDocuments ? listed : params.item;
  const { course, isWaiting, reload } = useCourse(id, !isOpenedForDocuments);
  const topics = useTopics(course);
  const [tab, setTab] = useState(isOpenedForDocuments ? DOCUMENTS : 0);

  const openSteps = () => {
    const steps = { id, statusbar: 'dark-content' } as const;
    // The documents are opened from the steps: back there, not on to another copy of them.
    if (isOpenedForDocuments) navigation.popTo('DigitalExam', steps);
    else navigation.navigate('DigitalExam', steps);
  };
  const loaded = (content: ReactNode) =>
    course ? content : whileAbsent(isWaiting ? 'waiting' : 'failed', reload);
  const contents = [
    () => (
      <>
        <Text style={styles.heading}>Giới thiệu khoá học</Text>
        <HtmlView html={item.description} baseFontStyle={styles.intro} />
      </>
    ),
    () => loaded(<ChapterLessonList data={course?.chapters} />),
    () =>
      isOpenedForDocuments ? (
        <ChapterLessonList data={params.data} />
      ) : (
        loaded(<ChapterLessonList data={course?.documents} />)
      ),
    () => loaded(<CourseTopics {...topics} />),
  ];

  return (
    <LecturePage title="Thông tin">
      <ScrollView contentContainerStyle={styles.body}>
        <CourseCard item={item} isNew={course?.status === 0} onPress={openSteps} />
        <View style={styles.card}>
          <View role="tablist" style={styles.tabs}>
            {TABS.map((name, place) => (
              <Pressable
                key={name}
                role="tab"
                aria-selected={tab === place}
                onPress={() => setTab(place)}
                style={[styles.tab, tab === place && styles.active]}
              >
                <Text style={styles.tabName}>{name}</Text>
              </Pressable>
            ))}
          </View>
          {contents[tab]?.()}
        </View>
      </ScrollView>
    </LecturePage>
  );
};

const styles = StyleSheet.create({
  body: { gap: 14, paddingHorizontal: 15, paddingBottom: 30 },
  card: { gap: 16, padding: 12, borderRadius: 10, backgroundColor: COLORS.WHITE },
  tabs: { flexDirection: 'row', gap: 6 },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderWidth: 1,
    borderColor: COLORS.LINE_LIGHT,
    borderRadius: 8,
  },
  active: { borderColor: COLORS.DARK_BLUE },
  tabName: { ...textStyle('bold', 12, COLORS.DARK_BLUE), textAlign: 'center' },
  heading: textStyle('bold', 15, COLORS.DARK_BLUE),
  intro: { color: COLORS.TEXT },
});
