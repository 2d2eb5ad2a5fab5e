import {
  ExamsCategoryNew,
  PracticeChapterNew,
  PracticeProblemScreen,
  PracticeSubjectScreen,
  TestInfoScreen,
  TestSubjectsScreen,
} from '@/components/self-study';
import { PracticeCorePlaying, TestCorePlaying, TestCoreResult } from '@/modules';
import { LockedScreenOptions, type RouteEntry } from '@/shared/navigation/options';

const options = LockedScreenOptions();

/** Until its screen is written, a route ends in the notice that tells so. */
type PlannedRoute = Omit<RouteEntry, 'getComponent'> & Partial<RouteEntry>;

const routes: PlannedRoute[] = [
  { name: 'LectureDetail' },
  { name: 'LessonSubject' },
  { name: 'LessonProblem' },
  { name: 'Book' },
  { name: 'TheoryListSubject' },
  { name: 'TheoryAcordition' },
  { name: 'VideoAndTheoryPlayer' },
  { name: 'LessonDetailIframe' },
  { name: 'LessonCourse' },
  { name: 'PracticeSubject', getComponent: () => PracticeSubjectScreen },
  { name: 'PracticeChapter', getComponent: () => PracticeChapterNew },
  { name: 'PracticeProblem', getComponent: () => PracticeProblemScreen },
  { name: 'TestCategory', getComponent: () => ExamsCategoryNew },
  { name: 'TestSubjects', getComponent: () => TestSubjectsScreen },
  { name: 'VideoScreen' },
  { name: 'AmcbebrashPractice' },
  { name: 'TestInfoToDeepLink', getComponent: () => TestInfoScreen },
  { name: 'ExamScreen', getComponent: () => TestSubjectsScreen },
  { name: 'ExamOnline' },
  { name: 'ExamOnlineProblem' },
  { name: 'ExamOnlinePlaying', options },
  { name: 'ExamOnlineResult' },
  { name: 'Laboratory', options },
  { name: 'LaboratoryPlaying', options },
  { name: 'Bookmarks' },
  { name: 'BookmarkProblem' },
  { name: 'BookmarkPlaying' },
  { name: 'GroupGameScreen' },
  { name: 'PracticeCorePlaying', getComponent: () => PracticeCorePlaying, options },
  { name: 'TestCorePlaying', getComponent: () => TestCorePlaying, options },
  { name: 'TestCoreResult', getComponent: () => TestCoreResult, options },
  { name: 'VideoLessonCore', options },
];

/** Self-study, and the players that every area opens. */
export const SelfLeaning = routes.filter((route): route is RouteEntry => 'getComponent' in route);
