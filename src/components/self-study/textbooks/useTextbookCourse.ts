import { useRef, useState } from 'react';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useAppSelector } from '@/store/hooks';
import { lessonSelfStudyApi } from '@/store/lesson/api';
import type { BookGroupRecord } from '@/store/lesson/types';
import { asList } from '@/store/request/slice';
import { videoApi } from '@/store/video/api';
import { dataOf } from './dataOf';

/**
 * The course of the textbook series that the pupil follows, which the server knows, and the way to
 * another series. The series' name changes only together with the chapters.
 */
export const useTextbookCourse = (subjectId: string, nameBook: string | undefined) => {
  const gradeCode = useAppSelector(state => state.user.userJwt?.gradeId) ?? '';
  /** The series whose course the server gives from now on. */
  const followed = useRef(nameBook);
  const load = async () => {
    const bookName = followed.current;
    const course = dataOf(await videoApi.getVideoCourseToSubject({ subjectId }));
    return { bookName, courseName: course?.name, chapters: asList(course?.chapters) };
  };
  const first = useLoaded(subjectId, load);
  const [switched, setSwitched] = useState<typeof first.data>();

  const series = useLoaded(`${subjectId}/${gradeCode}`, async () =>
    asList(dataOf(await lessonSelfStudyApi.getBookApi({ subjectCode: subjectId, gradeCode }))),
  );

  const ask = useLatest();
  const [isSwitching, setSwitching] = useState(false);
  /** True once the course of the series is there; until then everything stays as it is. */
  const switchTo = async ({ id: code, text }: BookGroupRecord): Promise<boolean> => {
    const isNewest = ask();
    setSwitching(true);
    try {
      const { success } = await lessonSelfStudyApi.postBookApi({ subjectId, code });
      if (success !== true) return false;
      followed.current = text;
      const course = await load();
      if (isNewest()) setSwitched(course);
      return isNewest();
    } catch {
      return false;
    } finally {
      if (isNewest()) setSwitching(false);
    }
  };

  return {
    state: switched ? 'shown' : first.state,
    ...(switched ?? first.data ?? { bookName: nameBook, courseName: undefined, chapters: none }),
    reload: first.reload,
    series,
    switchTo,
    isSwitching,
  };
};

const none: never[] = [];
