import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { authed, timed } from '../http/endpoints';
import type { ApiResponse } from '../request/types';
import type {
  ContestExamRound,
  MockExamAttempt,
  MockExamDetail,
  MockExamSummary,
  MockExamTestInfo,
} from './types';

export const getListMockExam = authed<{ indexPage: number }, MockExamSummary[]>({
  url: ({ indexPage }) => address`${API_BASE}api/exam/VELMORA?typeContent=${indexPage}`,
});
export const getDetailMockExam = authed<{ examId: string }, MockExamDetail>({
  url: ({ examId }) => address`${API_BASE}api/exam/detail/${examId}`,
});
export const getMockExamSuggest = authed<object, ApiResponse<MockExamSummary[]>>({
  url: () => `${API_BASE}api/exam/suggest`,
});

/** Contests have a family of addresses of their own, beside the exams'; this flag asks for it. */
interface Contest {
  khaothi?: boolean;
}
const familyOf = ({ khaothi }: Contest) => (khaothi ? 'international-exam' : 'exam');

const CONTESTS = ['amc', 'bebras'];

export const examApi = {
  getExamUI: timed<Contest & { type: string }, ContestExamRound[]>({
    url: ({ khaothi, type }) =>
      address`${API_BASE}api/${familyOf({ khaothi: khaothi && CONTESTS.includes(type) })}/${type}`,
  }),
  getExamUIDetail: timed<Contest & { id: string }, MockExamDetail>({
    url: args => address`${API_BASE}api/${familyOf(args)}/detail/${args.id}`,
  }),
  /** Opens a section of an IELTS mock test. */
  startExam: timed<{ ieltsId: string }, ApiResponse>({
    method: 'POST',
    url: ({ ieltsId }) => address`${API_BASE}api/ielts/start/${ieltsId}`,
    body: 'none',
    anyStatus: true,
  }),

  // Nothing here calls these: they belong to the module's public interface.
  getExamList: timed<Contest & { type: string }>({
    url: ({ khaothi, type }) =>
      address`${API_BASE}api/international-exam/${khaothi ? type : 'list'}`,
  }),
  /** Exams have no configuration of their own: their information stands in for it. */
  getConfig: timed<Contest & { id: string }, MockExamTestInfo>({
    url: args =>
      address`${API_BASE}api/${familyOf(args)}/test/${args.khaothi ? 'config' : 'info'}/${args.id}`,
  }),
  getInfo: timed<Contest & { id: string }, MockExamTestInfo>({
    url: args => address`${API_BASE}api/${familyOf(args)}/test/info/${args.id}`,
  }),
  startTestExam: timed<Contest & { id: string }, MockExamAttempt>({
    url: args => address`${API_BASE}api/${familyOf(args)}/test/start/${args.id}`,
  }),
  receiveAnswer: timed<Contest & { data: object }>({
    method: 'PUT',
    url: args => address`${API_BASE}api/${familyOf(args)}/test/receive/answer`,
    body: ({ data }) => data,
    anyStatus: true,
  }),
  receiveAnswerEncrypt: timed<Contest & { data: object }>({
    method: 'PUT',
    url: args => address`${API_BASE}api/${familyOf(args)}/test/receive/answer-encrypt`,
    body: ({ data }) => data,
    anyStatus: true,
  }),
};
