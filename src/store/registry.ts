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

/** The state record. A new slice enters here. */
export const rootReducers = {
  auth: authReducer,
  bookmark: bookmarkReducer,
  classOnlineReducer,
  user: userReducer,
  schoolOnline: schoolOnlineReducer,
  examSchool: examSchoolReducer,
  missionSchoolReducer,
  subjectVideoReducer,
  videoReducer,
  statisticReducer,
  mockExam: mockExamReducer,
  test: testReducer,
  detailMockExam: detailMockExamReducer,
  examUIReducer,
  practice: practiceReducer,
  digitalReducer,
  lessonReducer,
  selfStudyExamsCategoryReducer,
  selfStudyPracticeChapterReducer,
  newVelMoraPlusReducer,
  process: processReducer,
  ielts: ieltsReducer,
  colorModeReducer,
  velmoraPlusReducer,
  practicePlaying: practicePlayingReducer,
  testPlaying: testPlayingReducer,
  testResult: testResultReducer,
  assigmentPlaying: assigmentPlayingReducer,
  assigmentResult: assigmentResultReducer,
  audio: audioReducer,
  examPlaying: examPlayingReducer,
  examResult: examResultReducer,
  content: mediaContentReducer,
  snowPlow: snowPlowReducer,
  pdfAnswersCached: pdfAnswersReducer,
  newIeltsReducer,
};

export type RootKey = keyof typeof rootReducers;
export type RootState = {
  [Key in RootKey]: ReturnType<(typeof rootReducers)[Key]>;
};
export type Watcher = () => SagaIterator<void>;

/** Who serves the requests, in the order in which they start. A new watcher enters here. */
export const rootWatchers: readonly Watcher[] = [
  watchAuthAsync,
  watchPracticeAsync,
  watchTestAsync,
  watchUserAsync,
  watchSchoolAsync,
  watchLessonAsync,
  watchClassRoomAsync,
  watchMissionAsync,
  watchReportAsync,
  watchIeltsAsync,
  watchBookmarkSaga,
  watchVelmoraPlusAsync,
  watchExamAsync,
  watchSchoolOnline,
  watchProcessAsync,
  watchDigitalClassroomAsync,
  watchLessonSelfStudyAsync,
  practicePlayingSaga,
  testPlayingSaga,
  testResultSaga,
  examPlayingSaga,
  examResultSaga,
  assigmentPlayingSaga,
  assigmentResultSaga,
  contentMediaSaga,
  snowPlowSaga,
  selfStudyExamsCategorySaga,
  selfStudyPracticeChapterSaga,
  newVelMoraPlusSaga,
  newIeltsSaga,
];
