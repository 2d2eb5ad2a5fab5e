import type { LectureChapter, LectureLesson } from '@/store/digital-classroom/types';
import { asList } from '@/store/request/slice';

export const LessonStatus = { toDo: 0, started: 1, done: 2 } as const;

const isDone = (lesson: LectureLesson | undefined) => lesson?.status === LessonStatus.done;

/** Lessons open one after another. The last one of a chapter alone opens the next chapter. */
export const isUnlocked = (
  chapters: readonly LectureChapter[],
  chapter: LectureChapter,
  place: number,
): boolean => {
  if (place > 0) return isDone(asList(chapter.lessons)[place - 1]);
  const before = chapters
    .filter(({ index, lessons }) => index < chapter.index && asList(lessons).length > 0)
    .sort((a, b) => b.index - a.index)[0];
  return !before || isDone(asList(before.lessons).at(-1));
};

/** Where the pupil goes on: the first lesson that is open and not done. */
export const nextLesson = (chapters: readonly LectureChapter[]): LectureLesson | undefined =>
  chapters
    .flatMap(chapter =>
      asList(chapter.lessons).map((lesson, place) => ({ chapter, lesson, place })),
    )
    .find(({ chapter, lesson, place }) => !isDone(lesson) && isUnlocked(chapters, chapter, place))
    ?.lesson;
