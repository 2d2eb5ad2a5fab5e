import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { authed } from '../http/endpoints';
import { request } from '../http/request';
import type { ApiResponse } from '../request/types';
import type {
  Flashcard,
  PracticeAnswer,
  PracticeBookGroup,
  PracticeChapter,
  PracticeInfo,
  PracticeProblem,
  PracticeSubject,
  QuestionReport,
  RecentPractice,
  TextbookSubject,
} from './types';

/** The store's token is sent; the one that some callers hand over first is not. */
type Token = string | null | undefined;

export const getListSubject = authed<object, PracticeSubject[]>({
  url: () => `${API_BASE}api/practice/subject`,
});
export const getListSubjectMore = authed<{ gradeId: string }, PracticeSubject[]>({
  url: ({ gradeId }) => address`${API_BASE}api/practice/subject/${gradeId}`,
});
export const getTextBook = authed<{ gradeId: string }, ApiResponse<TextbookSubject[]>>({
  url: ({ gradeId }) => address`${API_BASE}api/package/textbook?gradeId=${gradeId}`,
});

export const getPracticeBookgroup = authed<{ subjectId: string }, PracticeBookGroup[]>({
  url: ({ subjectId }) => address`${API_BASE}api/practice/bookgroup/${subjectId}`,
});
export const getListHierachy = authed<
  { GradeId: string; subjectId: string; id?: string },
  PracticeChapter[]
>({
  url: ({ GradeId, subjectId, id = '' }) =>
    address`${API_BASE}api/problemHierachy/${GradeId}/${subjectId}?bookgroup=${id}`,
});
export const getListProblemExecise = authed<
  { problemHiearchyId: string },
  { listProblem?: PracticeProblem[] }
>({
  url: ({ problemHiearchyId }) =>
    address`${API_BASE}api/problemHierachy/listProblem/${problemHiearchyId}`,
});
export const getRecentBySubject = authed<{ subjectId: string }, RecentPractice>({
  url: ({ subjectId }) => address`${API_BASE}api/practice/recent/${subjectId}`,
});
export const getReportByProblemHiearchyId = authed<{ problemHiearchyId: string }>({
  url: ({ problemHiearchyId }) =>
    address`${API_BASE}api/practice/report/hierachy/${problemHiearchyId}`,
});

export const getPracticeInfo = (_token: Token, problemCode: string) =>
  request<PracticeInfo>(address`${API_BASE}api/practice/info/${problemCode}`);
/** Starts the practice afresh. */
export const resetProblemByID = (_token: Token, problemCode: string) =>
  request<{ stepIdNow: string }>(address`${API_BASE}api/practice/start/${problemCode}`);
export const getPracticeApi = authed<{ problemCode: string; stepIdNow: string }>({
  url: ({ problemCode, stepIdNow }) =>
    address`${API_BASE}api/practice/questions/detail/${problemCode}/${stepIdNow}`,
});
export const getQuestionAnswer = authed<PracticeAnswer>({
  method: 'POST',
  url: () => `${API_BASE}api/practice/questions/sendanswer`,
});
export const postWarningReport = authed<QuestionReport, Partial<ApiResponse>>({
  method: 'POST',
  url: () => `${API_BASE}api/question/report`,
});
export const getFlashCardDetailBm = (_token: Token, flashcardId: string) =>
  request<Flashcard>(address`${API_BASE}api/flashcard/detail/${flashcardId}`);
/** The same record, read for its lecture video. */
export const getVideoDetail = getFlashCardDetailBm;
export const getListFlashcard = authed<{ knowledgeId: string }, Flashcard[]>({
  url: ({ knowledgeId }) => address`${API_BASE}api/flashcard/list/${knowledgeId}/1/0/0`,
});
export const getKnowledge = (_token: Token, knowledgeId: string) =>
  getListFlashcard({ knowledgeId });

// Nothing here calls these: they belong to the module's public interface.
export const getGrades = () => request(`${API_BASE}api/grades`);
export const getListProblem = getListProblemExecise;
export const getPercentComplete = (problemHiearchyId: string) =>
  getListProblemExecise({ problemHiearchyId });
export const getReportById = getReportByProblemHiearchyId;
export const getPausePractice = (_token: Token, problemId: string) =>
  request(address`${API_BASE}api/practice/pause/${problemId}`);
export const getPractice = (first: string, second: string) =>
  request(address`${API_BASE}api/practice/${first}/${second}`);
export const studentCheckAnswer = (
  _token: Token,
  textAnswer: string,
  problemId: string,
  stepId: string,
  studentDoRight: boolean,
) =>
  request(`${API_BASE}api/practice/questions/studentCheckAnswer`, {
    method: 'POST',
    body: { studentDoRight, problemId, stepId, textAnswer },
  });
export const noAnswerDetailByStepId = (_token: Token, stepId: string) =>
  request(address`${API_BASE}api/practice/questions/NoAnswer/detail/${stepId}`);
export const getListLeaderBoard = (_token: Token, first: string, second: string) =>
  request(address`${API_BASE}api/leaderboard/2/${first}/${second}`);
export const getFlashCardDetail = (_token: Token, stepId: string, flashcardId: string) =>
  request<Flashcard>(address`${API_BASE}api/practice/flashcard/detail/${stepId}/${flashcardId}`);
export const getListLectures = (_token: Token, problemHiearchyId: string) =>
  request(address`${API_BASE}api/problemHierachy/lectures/${problemHiearchyId}/1`);
