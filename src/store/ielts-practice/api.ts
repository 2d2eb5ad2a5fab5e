import { SUBMIT_TIME_OUT } from '@/shared/constants/const';
import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { type Endpoint, nothingOf, type OfSender, optionsOf } from '../http/endpoints';
import { currentToken } from '../http/token';
import { fetchTimeout, readJson } from '../http/transports';
import type {
  Answer,
  IeltsFilter,
  IeltsPracticeDetail,
  IeltsPracticeItem,
  IeltsResultParts,
  IeltsSectionDetail,
  IeltsStepAnswer,
  IeltsTestResult,
  SpeakingAIDetail,
  SpeakingAIQuestion,
  SpeakingAIScore,
} from './types';

/** These services want no header but the token's, and whoever calls them gets null for a failure. */
const quiet =
  <Args extends object, Data = unknown>(endpoint: Endpoint<Args>, timeout?: number) =>
  async (args: Args & { token?: string }): Promise<Answer<Data>> => {
    const options = optionsOf(endpoint, args);
    const headers = {
      Authorization: `Bearer ${args.token ?? currentToken()}`,
      ...('body' in options && { 'Content-Type': 'application/json' }),
    };
    try {
      const request = { ...options, headers };
      const response = await fetchTimeout(endpoint.url(args), request, timeout);
      const nothing = response.status === 204 && nothingOf(endpoint);
      return nothing ? (nothing as Answer<Data>) : await readJson(response);
    } catch {
      return null;
    }
  };

/** The spelling is the callers'. */
interface Practice {
  idPracetice: string;
}

interface PracticeFilter {
  /** Skill code, "1" to "6". */
  id: string;
  /** From 1. */
  page: number;
  size: number;
  part?: string;
  questionType?: string;
  topic?: string;
}

/** A key without a value asks for no filter: it is left out. */
const filterQuery = ({ id, page, part, size, questionType, topic }: PracticeFilter) =>
  Object.entries({ type: id, num_page: page, part, _limit: size, questionType, topic })
    .filter(([, value]) => value !== undefined && value !== null && value !== '')
    .map(([key, value]) => address`${key}=${value}`)
    .join('&');

const practice = `${API_BASE}api/ielts/practice/`;
const speaking = `${API_BASE}api/english/practice-speaking/`;

export const ieltsPracticeApi = {
  getTopicListIelts: quiet<object, IeltsFilter[]>({ url: () => `${practice}topic/` }),
  getQuestionTypesIeltsById: quiet<{ id: string }, IeltsFilter[]>({
    url: ({ id }) => address`${practice}questionType/ALL/${id}`,
  }),
  getListPracticesIelts: quiet<PracticeFilter, IeltsPracticeItem[]>({
    url: filter => `${practice}listPractice/?${filterQuery(filter)}`,
  }),
  postStartPraceticeIelts: quiet<Practice>({
    method: 'POST',
    url: ({ idPracetice }) => address`${practice}start/${idPracetice}`,
    body: 'none',
  }),
  getDetailPraceticeIelts: quiet<Practice, IeltsPracticeDetail>({
    url: ({ idPracetice }) => address`${practice}detail/${idPracetice}`,
  }),
  putSubmitPracticeIelts: quiet<
    OfSender & {
      idPractice: string;
      typeSection: string;
      data: readonly IeltsStepAnswer[];
    }
  >(
    {
      method: 'PUT',
      url: () => `${practice}submit/`,
    },
    SUBMIT_TIME_OUT,
  ),
  getDonePracticeIetls: quiet<{ idPractice: string }, { data: IeltsResultParts }>({
    url: ({ idPractice }) => address`${practice}detail/done/${idPractice}`,
  }),
  postListPracticesIeltsSpeakingAI: quiet<{ page: number; size: number }, IeltsPracticeItem[]>({
    method: 'POST',
    url: () => `${speaking}code-app`,
    body: ({ page, size }) => ({ codeApp: 'VELMORA', pageIndex: page, pageSize: size }),
  }),
  startPracticeIeltsSpeakingAI: quiet<Practice>({
    url: ({ idPracetice }) => address`${speaking}start/${idPracetice}`,
  }),
  getDetailPraceticeIeltsSpeakingAI: quiet<Practice, SpeakingAIDetail>({
    url: ({ idPracetice }) => address`${speaking}detail/${idPracetice}`,
  }),
  getDetailPraceticeIeltsSpeakingAIQuestion: quiet<{ stepId: string }, SpeakingAIQuestion>({
    url: ({ stepId }) => address`${speaking}detail/question/${stepId}`,
  }),
  postPresignedPracticeSpeaking: quiet<
    OfSender & {
      practiceId: string;
      logQuestionId: string;
      partIndex: number;
      extensionFile: string;
    },
    { preSignedUrl: string; urlFile: string }
  >({
    method: 'POST',
    url: () => `${speaking}pre-signed-url`,
  }),
  postSubmitQsPracticeSpeaking: quiet<
    OfSender & {
      practiceId: string;
      questionId: string;
      partIndex: number;
      urlAudio: string;
    }
  >({
    method: 'POST',
    url: () => `${speaking}submit-question/`,
    body: ({ questionId, partIndex, practiceId, urlAudio }) => ({
      questionId,
      partIndex,
      practiceId,
      urlAudio,
      relevanceContext: '',
    }),
  }),
  getPartResultPraceticeSpeakingIeltsAI: quiet<
    Practice & { partIndex: number },
    { scoreIelts: SpeakingAIScore }
  >({
    url: ({ idPracetice, partIndex }) =>
      address`${speaking}part-result/${idPracetice}/${partIndex}`,
  }),
  /** The sections of a mock test. */
  getSectionDetailExam: quiet<{ id: string; type: number | string }, IeltsSectionDetail>({
    url: ({ id, type }) => address`${API_BASE}api/ielts/section/detail/${id}/${type}`,
  }),
  putSubmitSectionExam: quiet<
    OfSender & {
      ieltsId: string;
      typeSection: number | string;
      data: readonly IeltsStepAnswer[];
    }
  >(
    {
      method: 'PUT',
      url: () => `${API_BASE}api/ielts/section/answer`,
    },
    SUBMIT_TIME_OUT,
  ),
  getDoneExamIelts: quiet<{ ieltsId: string }, IeltsTestResult>({
    url: ({ ieltsId }) => address`${API_BASE}api/ielts/detail/done/${ieltsId}`,
  }),

  // Nothing here calls these: they belong to the module's public interface.
  getPartPraceticeIelts: quiet<{ id: string }>({ url: ({ id }) => address`${practice}part/${id}` }),
};
