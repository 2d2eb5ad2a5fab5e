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
type PlannedRoute = Omit<RouteEntry, 'component'> & Partial<RouteEntry>;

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
  { name: 'PracticeSubject', component: PracticeSubjectScreen },
  { name: 'PracticeChapter', component: PracticeChapterNew },
  { name: 'PracticeProblem', component: PracticeProblemScreen },
  { name: 'TestCategory', component: ExamsCategoryNew },
  { name: 'TestSubjects', component: TestSubjectsScreen },
  { name: 'VideoScreen' },
  { name: 'AmcbebrashPractice' },
  { name: 'TestInfoToDeepLink', component: TestInfoScreen },
  { name: 'ExamScreen', component: TestSubjectsScreen },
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
  { name: 'PracticeCorePlaying', component: PracticeCorePlaying, options },
  { name: 'TestCorePlaying', component: TestCorePlaying, options },
  { name: 'TestCoreResult', component: TestCoreResult, options },
  { name: 'VideoLessonCore', options },
];

/** Self-study, and the players that every area opens. */
export const SelfLeaning = routes.filter((route): route is RouteEntry => 'component' in route);
