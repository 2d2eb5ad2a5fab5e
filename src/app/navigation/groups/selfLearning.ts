import {
  ExamsCategoryNew,
  PracticeChapterNew,
  PracticeProblemScreen,
  PracticeSubjectScreen,
  TestInfoScreen,
  TestSubjectsScreen,
  TheorySubjectsScreen,
} from '@/components/self-study';
import { PracticeCorePlaying, TestCorePlaying, TestCoreResult, VideoLessonCore } from '@/modules';
import { LockedScreenOptions, type RouteGroup } from '@/shared/navigation/options';
import type { SelfLearningRoutes } from '@/shared/navigation/routes';

const options = LockedScreenOptions();

export const SelfLeaning: RouteGroup<SelfLearningRoutes> = {
  LectureDetail: {},
  LessonSubject: {},
  LessonProblem: {},
  Book: {},
  TheoryListSubject: { getComponent: () => TheorySubjectsScreen },
  TheoryAcordition: {},
  VideoAndTheoryPlayer: {},
  LessonDetailIframe: {},
  LessonCourse: {},
  PracticeSubject: { getComponent: () => PracticeSubjectScreen },
  PracticeChapter: { getComponent: () => PracticeChapterNew },
  PracticeProblem: { getComponent: () => PracticeProblemScreen },
  TestCategory: { getComponent: () => ExamsCategoryNew },
  TestSubjects: { getComponent: () => TestSubjectsScreen },
  VideoScreen: {},
  AmcbebrashPractice: {},
  TestInfoToDeepLink: { getComponent: () => TestInfoScreen },
  ExamScreen: { getComponent: () => TestSubjectsScreen },
  ExamOnline: {},
  ExamOnlineProblem: {},
  ExamOnlinePlaying: { options },
  ExamOnlineResult: {},
  Laboratory: { options },
  LaboratoryPlaying: { options },
  Bookmarks: {},
  BookmarkProblem: {},
  BookmarkPlaying: {},
  GroupGameScreen: {},
  PracticeCorePlaying: { getComponent: () => PracticeCorePlaying, options },
  TestCorePlaying: { getComponent: () => TestCorePlaying, options },
  TestCoreResult: { getComponent: () => TestCoreResult, options },
  VideoLessonCore: { getComponent: () => VideoLessonCore, options },
};
