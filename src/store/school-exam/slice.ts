import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type {
  ExamDetail,
  ExamListItem,
  ExamTestConfig,
  ExamTestInfo,
  ExamTestStart,
} from './types';

const NAME = 'examSchool/';
const actions = requestActions(NAME, failureForms.text);

interface OfTest {
  testId: string;
}

export const exams = actions<{ token?: string }, ExamListItem[]>(
  'getExamList',
  'getExamListSuccess',
  'getExamListFailure',
);
export const examDetail = actions<{ token?: string; examId: string }, ExamDetail>(
  'getExamDetail',
  'getExamDetailSuccess',
  'getExamDetailFailure',
);
export const testConfig = actions<OfTest, ExamTestConfig>(
  'getExamConfig',
  'getExamConfigSuccess',
  'getExamConfigFailure',
);
export const testInfo = actions<OfTest, ExamTestInfo>(
  'getExamTestInfo',
  'getExamTestInfoSuccess',
  'getExamTestInfoFailure',
);
export const testStart = requestActions(NAME, failureForms.error)<OfTest, ExamTestStart>(
  'getExamTestStart',
  'getExamTestStartSuccess',
  'getExamTestStartFailure',
);

export const { action: getExamList } = exams;
export const { action: getExamDetail } = examDetail;
export const { action: getExamConfig } = testConfig;
export const { action: getExamTestInfo } = testInfo;
export const { action: getExamTestStart } = testStart;

interface ExamSchoolState {
  exam: { loading: boolean; data: ExamListItem[]; message: string };
  /** One exam with its tests. */
  test: { loading: boolean; response: (ExamDetail & { examId?: string }) | null; message: string };
  start: { loading: boolean };
  // Nothing here reads these: they belong to the store's public shape.
  config: { loading: boolean; response: ExamTestConfig | null };
  info: { loading: boolean; response: ExamTestInfo | null };
}

const initialState: ExamSchoolState = {
  exam: { loading: false, data: [], message: '' },
  test: { loading: false, response: null, message: '' },
  config: { loading: false, response: null },
  info: { loading: false, response: null },
  start: { loading: false },
};

export const examSchoolReducer = requestReducer(initialState, on => {
  on(exams, {
    request: (_, { info }) => ({
      exam: { loading: true, data: [], message: '' },
      info: { ...info, response: null },
    }),
    success: reply => ({ exam: { loading: false, data: asList(reply), message: '' } }),
    failure: message => ({ exam: { loading: false, data: [], message } }),
  });
  on(examDetail, {
    request: (_, { info }) => ({
      test: { loading: true, response: null, message: '' },
      info: { ...info, response: null },
    }),
    success: (reply, _, { examId }) => ({
      test: { loading: false, response: { ...reply, examId }, message: '' },
    }),
    failure: message => ({ test: { loading: false, response: null, message } }),
  });
  on(testConfig, {
    request: (_, { config }) => ({ config: { ...config, loading: true } }),
    success: response => ({ config: { loading: false, response } }),
    failure: { config: { loading: false, response: null } },
  });
  on(testInfo, {
    request: (_, { info }) => ({ info: { ...info, loading: true } }),
    success: response => ({ info: { loading: false, response } }),
    failure: (_, { info }) => ({ info: { ...info, loading: false } }),
  });
  on(testStart, {
    request: { start: { loading: true } },
    success: { start: { loading: false } },
    failure: { start: { loading: false } },
  });
});
