import { failureForms, requestActions, requestReducer } from '../request/slice';
import type { AccountStatistic } from '../statistics/types';
import type { MasteryData, ProcessActivity, SubjectChartData } from './types';

const actions = requestActions('process/', failureForms.error);

export const overview = actions<{ token?: string }, AccountStatistic>(
  'fetchUserOverviewRequest',
  'fetchUserOverviewSuccess',
  'fetchUserOverviewFailure',
);
export const mastery = actions<{ token?: string; subjectId: string; GradeId: string }, MasteryData>(
  'fetchMateryRequest',
  'fetchMaterySuccess',
  'fetchMateryFailure',
);
/** A failed request brings a text in place of the chart. */
export const chart = actions<
  { token?: string; subjectId: string; gradeId: string },
  SubjectChartData | string
>('getChartSubjectRequest', 'getChartSubjectSuccess', 'getChartSubjectFailure');

/** `timestamp` 0 asks for the first page, the last row's `timeLine` for the next one. */
export const history = actions<{ timestamp: number }, ProcessActivity[]>(
  'fetchProcessHistoryRequest',
  'fetchProcessHistorySuccess',
  'fetchProcessHistoryFailure',
);

export const { action: fetchUserOverviewRequest } = overview;
export const { action: fetchMateryRequest } = mastery;
export const { action: getChartSubjectRequest } = chart;
export const { action: fetchProcessHistoryRequest } = history;

interface ProcessState {
  userInfomation: Partial<AccountStatistic>;
  listProcess: ProcessActivity[];
  timeStamp: number;
  isLoadmoreEnd: boolean;
  isLoading: boolean;
  // Nothing here reads these: they belong to the store's public shape.
  dataMatery: MasteryData;
  isLoadMateryLoading: boolean;
  dataChartSubjectId: SubjectChartData | string | [];
}

const initialState: ProcessState = {
  userInfomation: {},
  listProcess: [],
  timeStamp: 0,
  isLoadmoreEnd: false,
  isLoading: true,
  dataMatery: {},
  isLoadMateryLoading: true,
  dataChartSubjectId: [],
};

export const processReducer = requestReducer(initialState, on => {
  on(overview, {
    keeps: 'userInfomation',
    // Null: a new pupil has none yet.
    success: reply => ({ userInfomation: reply ?? {} }),
  });
  on(mastery, { busy: 'isLoadMateryLoading', request: { dataMatery: {} }, keeps: 'dataMatery' });
  on(chart, {
    success: reply => ({ dataChartSubjectId: reply }),
    failure: { dataChartSubjectId: [] },
  });
  on(history, {
    busy: 'isLoading',
    request: ({ timestamp }) => ({
      isLoadmoreEnd: false,
      ...(timestamp === 0 && { listProcess: [], timeStamp: 0 }),
    }),
    success: (page, { listProcess, timeStamp }) => {
      const timeLine = page.at(-1)?.timeLine ?? 0;
      const isLoadmoreEnd = page.length === 0 || timeLine === timeStamp;
      return {
        isLoadmoreEnd,
        timeStamp: timeLine,
        listProcess: isLoadmoreEnd ? listProcess : [...listProcess, ...page],
      };
    },
  });
});
