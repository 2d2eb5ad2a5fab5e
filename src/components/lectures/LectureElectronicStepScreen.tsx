import { useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/shared/navigation/screen';
import { Accordion } from '@/shared/widgets/Accordion';
import {
  apiCourseJoin,
  getClassDigitalRequest,
  getInformation,
} from '@/store/digital-classroom/slice';
import type { LectureChapter } from '@/store/digital-classroom/types';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { ChapterHeader } from './ChapterHeader';
import { ChapterLessonSteps } from './ChapterLessonSteps';
import { LecturePage } from './LecturePage';
import { nextLesson } from './lessonOrder';
import { useCourse } from './useCourse';
import { whileAbsent } from './whileAbsent';

type Entry = { title: string; chapter?: LectureChapter; next?: string };

const DOCUMENTS: Entry = { title: 'Tài liệu bài giảng điện tử' };

/** Joins the course once for each opening, judged by the detail that it finds. */
const useJoining = (id: string, status: number | undefined) => {
  const dispatch = useAppDispatch();
  const isJudged = useRef(false);
  useEffect(() => {
    if (status === undefined || isJudged.current) return;
    isJudged.current = true;
    if (status !== 0) return;
    awaitRequest(dispatch, apiCourseJoin, { id }).then(
      ({ success }) => success && dispatch(getInformation({ id })),
      // The next opening tries again.
      () => undefined,
    );
  }, [dispatch, id, status]);
};

/** The chapters of a course, whose lessons open one after another. */
export const LectureElectronicStepScreen = ({ navigation, route }: ScreenProps<'DigitalExam'>) => {
  const { id } = route.params;
  const dispatch = useAppDispatch();
  const { course, isWaiting, reload } = useCourse(id);
  useJoining(id, course?.status);
  // The lists show how far the pupil has come, whichever way leads back to them.
  useEffect(
    () => navigation.addListener('beforeRemove', () => dispatch(getClassDigitalRequest({}))),
    [navigation, dispatch],
  );

  const chapters = useMemo(() => asList(course?.chapters), [course]);
  const entries = useMemo(() => {
    const next = nextLesson(chapters);
    return [
      ...chapters.map(
        (chapter): Entry => ({
          title: chapter.title,
          chapter,
          next: next && asList(chapter.lessons).includes(next) ? next.title : undefined,
        }),
      ),
      DOCUMENTS,
    ];
  }, [chapters]);

  const openDocuments = () =>
    navigation.navigate('ElectronicLectures', {
      data: asList(course?.documents),
      idItem: id,
      statusbar: 'dark-content',
    });
  return (
    <LecturePage title="Bài giảng điện tử">
      {!course && whileAbsent(isWaiting ? 'waiting' : 'failed', reload)}
      {course && (
        <Accordion
          data={entries}
          prepare={({ chapter }) => {
            if (!chapter) openDocuments();
            return chapter !== undefined;
          }}
          renderHeader={({ item: { title, next }, isExpanded }) => (
            <ChapterHeader title={title} next={next} isExpanded={isExpanded} />
          )}
          renderContent={({ item: { chapter } }) =>
            chapter && <ChapterLessonSteps item={chapter} idItem={id} listChapters={chapters} />
          }
          ItemSeparatorComponent={Gap}
          contentContainerStyle={{ padding: 15, paddingBottom: 40 }}
        />
      )}
    </LecturePage>
  );
};

const Gap = () => <View style={{ height: 10 }} />;
