import type { Reducer } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { colorModeReducer } from '@/shared/theme/colorMode';
import { assigmentPlayingReducer } from './assigment-playing/slice';
import { assigmentPlayingSaga } from './assigment-playing/worker';
import { assigmentResultReducer } from './assigment-result/slice';
import { assigmentResultSaga } from './assigment-result/worker';
import { audioReducer } from './audio/slice';
import { authReducer } from './auth/slice';
import { watchAuthAsync } from './auth/worker';
import { bookmarkReducer } from './bookmark/slice';
import { watchBookmarkSaga } from './bookmark/worker';
import { classOnlineReducer } from './classroom/slice';
import { watchClassRoomAsync } from './classroom/worker';
import { mediaContentReducer } from './content-media/slice';
import { contentMediaSaga } from './content-media/worker';
import { digitalReducer } from './digital-classroom/slice';
import { watchDigitalClassroomAsync } from './digital-classroom/worker';
import { examPlayingReducer } from './exam-playing/slice';
import { examPlayingSaga } from './exam-playing/worker';
import { examResultReducer } from './exam-result/slice';
import { examResultSaga } from './exam-result/worker';
import { ieltsReducer } from './ielts/slice';
import { watchIeltsAsync } from './ielts/worker';
import { newIeltsReducer } from './ielts-practice/slice';
import { newIeltsSaga } from './ielts-practice/worker';
import { lessonReducer } from './lesson/slice';
import { watchLessonSelfStudyAsync } from './lesson/worker';
import { missionSchoolReducer } from './missions/slice';
import { watchMissionAsync } from './missions/worker';
import { detailMockExamReducer, examUIReducer, mockExamReducer } from './mock-exam/slice';
import { watchExamAsync } from './mock-exam/worker';
import { pdfAnswersReducer } from './pdf-answers/slice';
import { newVelMoraPlusReducer, velmoraPlusReducer } from './plus/slice';
import { newVelMoraPlusSaga, watchVelmoraPlusAsync } from './plus/worker';
import { practiceReducer } from './practice/slice';
import { watchPracticeAsync } from './practice/worker';
import { practicePlayingReducer } from './practice-playing/slice';
import { practicePlayingSaga } from './practice-playing/worker';
import { processReducer } from './progress/slice';
import { watchProcessAsync } from './progress/worker';
import { examSchoolReducer } from './school-exam/slice';
import { watchSchoolOnline } from './school-exam/worker';
import { schoolOnlineReducer } from './school-online/slice';
import { watchSchoolAsync } from './school-online/worker';
import { selfStudyExamsCategoryReducer } from './self-study-exams/slice';
import { selfStudyExamsCategorySaga } from './self-study-exams/worker';
import { selfStudyPracticeChapterReducer } from './self-study-practice/slice';
import { selfStudyPracticeChapterSaga } from './self-study-practice/worker';
import { statisticReducer } from './statistics/slice';
import { watchReportAsync } from './statistics/worker';
import { testReducer } from './test/slice';
import { watchTestAsync } from './test/worker';
import { testPlayingReducer } from './test-playing/slice';
import { testPlayingSaga } from './test-playing/worker';
import { testResultReducer } from './test-result/slice';
import { testResultSaga } from './test-result/worker';
import { snowPlowReducer } from './tracking/slice';
import { snowPlowSaga } from './tracking/worker';
import { userReducer } from './user/slice';
import { watchUserAsync } from './user/worker';
import { subjectVideoReducer, videoReducer } from './video/slice';
import { watchLessonAsync } from './video/worker';

/** Every key of the state record, in its order. */
const ROOT_KEYS = [
  'auth',
  'bookmark',
  'classOnlineReducer',
  'user',
  'schoolOnline',
  'examSchool',
  'missionSchoolReducer',
  'subjectVideoReducer',
  'videoReducer',
  'statisticReducer',
  'mockExam',
  'test',
  'detailMockExam',
  'examUIReducer',
  'practice',
  'digitalReducer',
  'lessonReducer',
  'selfStudyExamsCategoryReducer',
  'selfStudyPracticeChapterReducer',
  'newVelMoraPlusReducer',
  'process',
  'ielts',
  'colorModeReducer',
  'velmoraPlusReducer',
  'practicePlaying',
  'testPlaying',
  'testResult',
  'assigmentPlaying',
  'assigmentResult',
  'audio',
  'examPlaying',
  'examResult',
  'content',
  'snowPlow',
  'pdfAnswersCached',
  'newIeltsReducer',
] as const;

/** Every background watcher, in the order in which they start. */
const WATCHERS = [
  'watchAuthAsync',
  'watchPracticeAsync',
  'watchTestAsync',
  'watchUserAsync',
  'watchSchoolAsync',
  'watchLessonAsync',
  'watchClassRoomAsync',
  'watchMissionAsync',
  'watchReportAsync',
  'watchIeltsAsync',
  'watchBookmarkSaga',
  'watchVelmoraPlusAsync',
  'watchExamAsync',
  'watchSchoolOnline',
  'watchProcessAsync',
  'watchDigitalClassroomAsync',
  'watchLessonSelfStudyAsync',
  'practicePlayingSaga',
  'testPlayingSaga',
  'testResultSaga',
  'examPlayingSaga',
  'examResultSaga',
  'assigmentPlayingSaga',
  'assigmentResultSaga',
  'contentMediaSaga',
  'snowPlowSaga',
  'selfStudyExamsCategorySaga',
  'selfStudyPracticeChapterSaga',
  'newVelMoraPlusSaga',
  'newIeltsSaga',
] as const;

export type RootKey = (typeof ROOT_KEYS)[number];
export type WatcherName = (typeof WATCHERS)[number];
export type Watcher = () => SagaIterator<void>;

/** A new slice or watcher enters here; the lists above give it its place. */
const reducers = {
  auth: authReducer,
  audio: audioReducer,
  classOnlineReducer,
  schoolOnline: schoolOnlineReducer,
  examSchool: examSchoolReducer,
  missionSchoolReducer,
  digitalReducer,
  pdfAnswersCached: pdfAnswersReducer,
  colorModeReducer,
  bookmark: bookmarkReducer,
  user: userReducer,
  subjectVideoReducer,
  videoReducer,
  statisticReducer,
  mockExam: mockExamReducer,
  test: testReducer,
  detailMockExam: detailMockExamReducer,
  examUIReducer,
  practice: practiceReducer,
  practicePlaying: practicePlayingReducer,
  testPlaying: testPlayingReducer,
  testResult: testResultReducer,
  assigmentPlaying: assigmentPlayingReducer,
  assigmentResult: assigmentResultReducer,
  examPlaying: examPlayingReducer,
  examResult: examResultReducer,
  snowPlow: snowPlowReducer,
  content: mediaContentReducer,
  lessonReducer,
  selfStudyExamsCategoryReducer,
  selfStudyPracticeChapterReducer,
  process: processReducer,
  ielts: ieltsReducer,
  velmoraPlusReducer,
  newVelMoraPlusReducer,
  newIeltsReducer,
} satisfies { [Key in RootKey]?: Reducer };

const watchers: { [Name in WatcherName]?: Watcher } = {
  watchClassRoomAsync,
  watchDigitalClassroomAsync,
  watchMissionAsync,
  watchSchoolOnline,
  watchSchoolAsync,
  watchAuthAsync,
  watchUserAsync,
  watchPracticeAsync,
  practicePlayingSaga,
  testPlayingSaga,
  testResultSaga,
  examPlayingSaga,
  examResultSaga,
  assigmentPlayingSaga,
  assigmentResultSaga,
  snowPlowSaga,
  contentMediaSaga,
  watchTestAsync,
  watchLessonAsync,
  watchReportAsync,
  watchIeltsAsync,
  watchBookmarkSaga,
  watchVelmoraPlusAsync,
  watchExamAsync,
  watchProcessAsync,
  watchLessonSelfStudyAsync,
  selfStudyExamsCategorySaga,
  selfStudyPracticeChapterSaga,
  newVelMoraPlusSaga,
  newIeltsSaga,
};

const inOrder = <Record extends object>(record: Record, order: readonly string[]): Record =>
  Object.fromEntries(
    order.filter(key => key in record).map(key => [key, record[key as keyof Record]]),
  ) as Record;

export const rootReducers = inOrder(reducers, ROOT_KEYS);
export const rootWatchers: Watcher[] = Object.values(inOrder(watchers, WATCHERS));

export type RootState = {
  [Key in keyof typeof reducers]: ReturnType<(typeof reducers)[Key]>;
};
