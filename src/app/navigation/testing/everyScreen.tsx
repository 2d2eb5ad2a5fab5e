import { act } from '@testing-library/react-native';
import { renderScreen } from '@/components/common/testing/renderScreen';
import { IeltsRoutes } from '@/components/ielts';
import { dataInternation } from '@/shared/constants/contests';
import { TypeApp } from '@/shared/constants/playerEnums';
import type {
  HomeworkItem,
  IeltsStackRoutes,
  Routes,
  UnplacedRoutes,
} from '@/shared/navigation/routes';
import type { LectureCourse, LectureLesson } from '@/store/digital-classroom/types';
import { withStandIn } from '@/store/testing/standIn';
import { signedInRoutes, signedOutRoutes } from '../groups';

const typeApp = TypeApp.Velmora;
const subject = { gradeId: 'C9', subjectId: 'TOAN', subjectName: 'Toán' };
const homework = (assignId: string, assignmentContentType: 1 | 3 | 12 | 14): HomeworkItem => ({
  assignId,
  assignmentContentType,
  assignmentType: 0,
  questionId: 'q',
  status: 1,
  title: 'Khảo sát',
  subjectCode: 'TOAN',
});
const result = (assignId: string) =>
  ({ assignId, title: 'Khảo sát', permissionViewResult: 0 }) as const;
const paper = { _id: 'p', id: 'p', name: 'Đề', typeFile: 1, timeAssign: 0, userAssign: 'Cô Lan' };
const quiz: LectureLesson = {
  _id: 'l',
  lessonId: 'TOAN-C9-1-3',
  idRef: 'TOAN-C9-1-quiz',
  index: 0,
  title: 'Kiểm tra nhanh',
  name: 'Kiểm tra nhanh',
  status: 0,
};
const lectures = { _id: 'BG-TOAN-9A1', id: 'BG-TOAN-9A1', name: 'Đại số 9' } as LectureCourse;
const film = 'https://vi.example/phim';
const contest = { itemData: { testCategoryId: 'amc' }, title: 'AMC' };
const liveClass = {
  classId: 'TOAN-C9',
  className: 'Toán nâng cao 9',
  teacherName: 'Cô Lan',
  gradeName: 'Lớp 9',
  subjectCode: 'TOAN',
  subjectName: 'Toán',
};
const lesson = { order: 1, lessonName: 'Bài 1', urlLesson: 'https://youtu.be/abcdefghijk' };
const ieltsTest = {
  ieltsId: 'starter-1',
  name: 'Starter',
  totalQuestion: 40,
  duration: 60,
  status: 0,
};
const group = { id: 'starter', name: 'Starter', totalIELTS: 2 };
const speaking = { practiceId: 'SP-1', partIndex: 1, questionData: [] };

/** The routes that need params, of those that have a screen. */
type Needed<All, Without = never> = {
  [Name in keyof All as undefined extends All[Name]
    ? never
    : Name extends Without
      ? never
      : Name]: All[Name];
};
type Planned = Exclude<keyof UnplacedRoutes, 'TestDetail' | 'InternalDetail'>;

/** Of the sample content, where it has some. */
const PARAMS: Needed<Routes, Planned> = {
  MissonDetail: { item: { _id: 'TOAN-C9-1' }, subjectId: 'TOAN', listProbIdAndProbHierachy: {} },
  DigitalDocument: { type: false, item: paper },
  ElectronicLectures: { data: [{ title: 'Chương 1', lessons: [quiz] }], idItem: 'BG-TOAN-9A1' },
  DetailLesson: { item: lectures },
  DigitalExam: { id: 'BG-TOAN-9A1' },
  TakeExam: { item: quiz, idItem: 'BG-TOAN-9A1', chapterId: 'c' },
  CourseWareDocument: { id: 'TOAN-9A1' },
  HomeWorkPDF2025: { itemData: homework('TOAN-9A1-on-tap-1', 12) },
  IeltsSchoolDetail: {
    id: 'i',
    configId: 'c',
    name: 'Reading',
    typePractice: 1,
    typeMission: 1,
    typeSectionNow: null,
    start: true,
  },
  ExamSchoolProblem: { examId: 'thi-thu-thang', title: 'Thi thử', timeStart: 0, timeEnd: 2e9 },
  ListHomeWork: { idClass: 'TOAN-9A1', name: 'Toán 9A1', subjectCode: 'TOAN' },
  SchoolResultPDF2025: result('TOAN-9A1-on-tap-he'),
  SchoolTabResultSharedFile: result('TOAN-9A1-do-cao'),
  SchoolResultPDF: result('TOAN-9A1-khao-sat-0'),
  AssigmentCorePlaying: { assignId: 'TOAN-9A1-bac-hai', typeApp },
  AssigmentCoreResult: { assignId: 'TOAN-9A1-bac-hai-1', typeApp },
  HomeWorkCamera: { itemData: homework('TIENGANH-9A1-viet-15', 3) },
  HomeWorkPdf: { itemData: homework('TOAN-9A1-khao-sat', 1) },
  SchoolResultPmg: result('TIENGANH-9A1-unit-2'),
  SchoolCorePlaying: { testId: 'tren-may.tong-hop', typeApp },
  SchoolCoreResult: { testId: 'thi-thu-thang.de-1', typeApp },
  ViewDocumentCourseWare: { item: paper },
  HomeWorkShareFile: { itemData: homework('TOAN-9A1-do-cao', 14) },
  HomeWorkShareFileByType: { itemData: homework('TOAN-9A1-do-cao', 14), type: 3 },
  LectureDetail: { flashcardId: 'TOAN-C9-1', codeKnowledge: 'TOAN-C9-1' },
  LessonProblem: { subjectId: 'TOAN' },
  Book: { item: { id: 'TOAN', text: 'Toán' }, id: 'TOAN' },
  TheoryAcordition: { subjectId: 'TOAN' },
  VideoAndTheoryPlayer: {
    topicId: 'TOAN-C9-1',
    subTopicId: 'TOAN-C9-1-1',
    idDataTopic: 'TOAN-C9-1-1-1',
    dataTopics: [{ id: 'TOAN-C9-1-1-1', title: 'Video' }],
  },
  LessonDetailIframe: { link: film },
  LessonCourse: { subjectId: 'TOAN' },
  PracticeChapter: subject,
  PracticeProblem: { problemHiearchyId: 'TOAN-C9-1' },
  TestCategory: subject,
  AmcbebrashPractice: contest,
  TestInfoToDeepLink: { itemData: { testCategoryId: 'KT-TOAN-C9-1' } },
  ExamOnlineProblem: { mockExam: { id: 'thi-thu-vao-10' } },
  ExamOnlinePlaying: {
    idFile: 'f',
    logId: 'l',
    url: 'http://localhost:4010/mock-exam/thi-thu-vao-10-TOAN/config/f.json',
    testId: 'thi-thu-vao-10-TOAN',
    timeBegin: Date.now(),
  },
  ExamOnlineResult: { payload: { testId: 'thi-thu-vao-10-TOAN', logId: 'l' } },
  LaboratoryPlaying: { item: { title: 'Con lắc', urlThunbnail: '', urlFile: film } },
  BookmarkProblem: { subjectId: 'TOAN', name: 'toán' },
  BookmarkPlaying: { subjectId: 'TOAN', knowledgeId: 'TOAN-C9-1' },
  PracticeCorePlaying: { problemCode: 'TOAN-C9-1-3', typeApp },
  TestCorePlaying: { testId: 'KT-TOAN-C9-1', typeApp },
  TestCoreResult: { testId: 'KT-TOAN-C9-1', typeApp },
  VideoLessonCore: { id: 'VL-TOAN-C9-1-3' },
  InternalAmc: { item: dataInternation[0] },
  InternalBebrash: { item: dataInternation[1] },
  IeltsExamStep: { group },
  IeltsExamDetail: { config: ieltsTest },
  IeltsPlaying: { ieltsId: 'starter-1', type: 1 },
  IeltsExamResult: { ieltsId: 'starter-1' },
  OnlineClassRoom: { item: liveClass },
  OnlineClassHistory: { item: liveClass },
  OnlineDocument: { url: film },
  VideoReplay: { videoId: 'abcdefghijk', arrayVideoId: [] },
  ListMyLearns: { id: 'ghi-chep', title: 'Ghi chép' },
  VideoCourse1: { lesson },
  Conditions: { screenName: 'ExamScreen' },
  TextBookDetail: {
    item: { subjectCode: 'TOAN', subjectName: 'Toán', gradeCode: 'C9' },
    token: '',
  },
  YouTubeVideo: { videoId: 'abcdefghijk' },
  GoogleDrive: { url: film },
  Vimeo: { url: film },
  TestDetail: contest,
  InternalDetail: contest,
};

const IELTS: Needed<IeltsStackRoutes> = {
  ListPracticeIeltsSkill: { id: '2' },
  PraceticeIeltsPlaying: { idType: '2', idPracetice: 'LT-2-1' },
  PraceticeIeltsSpeakingIeltParts: { idType: '6', idPracetice: 'SP-1' },
  PraceticeIeltsSpeakingAIPlaying: { ...speaking, stepIndex: 0 },
  ResultPracticeIetls: { idType: '1', idPracetice: 'LT-1-1' },
  ResultExamIeltsDashboard: { ieltsId: 'starter-1' },
  ResultExamIeltsDetail: { title: 'Listening', data: { typeSection: 1 } },
  ResultIeltsSpeakingAI: speaking,
  IeltsExamStep: { group },
  IeltsExamDetailScreen: { config: ieltsTest },
  ExamIeltsPlaying: { ieltsId: 'starter-1', type: 1 },
};

/**
 * Draws the first screen of every route over the stand-in services. Nothing may throw, and no text
 * stand outside a `Text`: phones end the app for it, and browsers forgive it.
 */
export const drawEveryScreen = () => {
  const world = withStandIn();
  const params: Partial<Record<string, object>> = PARAMS;
  const routes = [
    ...signedOutRoutes,
    ...signedInRoutes(true),
    ...signedInRoutes(false).slice(0, 1),
  ];
  test.each([
    ...routes.map(({ name, getComponent }) => [name, getComponent(), params[name]] as const),
    ...Object.entries(IELTS).map(
      ([screen, inner]) => [screen, IeltsRoutes, { screen, params: inner }] as const,
    ),
  ])('%s', async (_name, view, given) => {
    await renderScreen(view, { token: world.token, params: given });
    const { requests } = world.server.log;
    // One reply may lead to the next question.
    for (let known = -1; known < requests.length; ) {
      known = requests.length;
      await act(() => new Promise(done => setTimeout(done, 60)));
    }
  });
};
