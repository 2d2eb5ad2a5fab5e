/** School exams by another road than the exam screens take, and the tests of mock exams. */
import { API_BASE, EXAM_ANSWER_BUCKET } from '@/shared/settings';
import { address } from '../http/address';
import { authed, type OfSender, orElse, timed } from '../http/endpoints';
import { getJson } from '../http/storage';
import { readJson } from '../http/transports';
import type { MockExamAttempt, MockExamTestInfo } from '../mock-exam/types';
import type {
  ExamDetail,
  ExamListItem,
  ExamTestConfig,
  ExamTestInfo,
  ExamTestStart,
} from '../school-exam/types';

interface OfTest {
  testId: string;
}
interface Answers extends OfSender {
  dataSendAnswer: object;
}

const dataSendAnswer = (args: Pick<Answers, 'dataSendAnswer'>) => args.dataSendAnswer;

export const getInfoMockExamCurrent = timed<OfTest, MockExamTestInfo>({
  url: ({ testId }) => address`${API_BASE}api/exam/test/info/${testId}`,
});
export const getCreateMockExam = timed<OfTest, MockExamAttempt>({
  url: ({ testId }) => address`${API_BASE}api/exam/test/start/${testId}`,
});
export const sendAnswerMockExam = authed<Pick<Answers, 'dataSendAnswer'>>(
  {
    method: 'PUT',
    url: () => `${API_BASE}api/exam/test/receive/answer`,
    body: dataSendAnswer,
  },
  // Any other reply is a receipt, and the device then forgets the answers.
  { refusesPages: true },
);

// Nothing here calls these: they belong to the module's public interface.
const EXAM = `${API_BASE}api/school-online/exam/`;
const FETCH_FAILED = 'Faild to fetch with status ';
export const getExams = timed<object, ExamListItem[]>({
  url: () => `${EXAM}list`,
  only200: FETCH_FAILED,
});
export const getExamDetail = timed<{ examId: string }, ExamDetail>({
  url: ({ examId }) => address`${EXAM}detail/${examId}`,
  only200: FETCH_FAILED,
});
export const getInfoStateExamCurrent = timed<OfTest, ExamTestConfig>({
  url: ({ testId }) => address`${EXAM}test/config/${testId}`,
});
export const getInfoExamCurrent = timed<OfTest, ExamTestInfo>({
  url: ({ testId }) => address`${EXAM}test/info/${testId}`,
  only200: true,
});
export const getStartExamTest = timed<OfTest, ExamTestStart>({
  url: ({ testId }) => address`${EXAM}test/start/${testId}`,
});
/** An empty text when the answers were not taken. */
export const sendAnswerCompetition = orElse(
  timed<Answers>({
    method: 'PUT',
    url: () => `${API_BASE}api/exam/test/receive/answer`,
    body: dataSendAnswer,
  }),
  () => '' as const,
);
export const sendAnswerCompetitionEncrypt = ({
  timeout,
  ...args
}: Answers & { timeout?: number }) =>
  timed<Answers>({
    method: 'PUT',
    url: () => `${EXAM}test/receive/answer-encrypt`,
    body: dataSendAnswer,
    timeout,
  })(args);
export const saveAnswerCompetition = timed<Answers>({
  method: 'PUT',
  url: () => `${EXAM}test/save/answer`,
  body: dataSendAnswer,
});
export const getDataAnswerExamJson = async ({
  examId,
  testId,
  logId,
}: OfTest & { examId: string; logId: string }): Promise<unknown> => {
  try {
    const response = await getJson(
      address`${EXAM_ANSWER_BUCKET}exam/answer/${examId}/${testId}/${logId}.json`,
    );
    return response.status === 200 ? await readJson(response) : [];
  } catch {
    return null;
  }
};
export const getInfoStateMockExamCurrent = getInfoMockExamCurrent;
export const getTimeCurrentMockExam = timed<{ format: string }>({
  url: ({ format }) => address`${API_BASE}api/time/timestamp/${format}`,
});
