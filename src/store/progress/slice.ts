import { createAction } from '@reduxjs/toolkit';
import { outcomeAction } from '../request/outcome';
import { failureForms, requestActions, requestReducer } from '../request/slice';
import type { RequestPayload } from '../request/types';
import type { AccountStatistic } from '../statistics/types';
import type { MasteryData, ProcessActivity, SubjectChartData } from './types';

const actions = requestActions('process/', failureForms.error);

export const overview = actions<{ token: string }, AccountStatistic>(
  'fetchUserOverviewRequest',
  'fetchUserOverviewSuccess',
  'fetchUserOverviewFailure',
);
export const mastery = actions<{ token: string; subjectId: string; GradeId: string }, MasteryData>(
  'fetchMateryRequest',
  'fetchMaterySuccess',
  'fetchMateryFailure',
);
/** A failed request brings a text in place of the chart. */
export const chart = actions<
  { token: string; subjectId: string; gradeId: string },
  SubjectChartData | string
>('getChartSubjectRequest', 'getChartSubjectSuccess', 'getChartSubjectFailure');

interface HistoryPage {
  /** 0 asks for the first page, the last row's `timeLine` for the next one. */
  timestamp: number;
}
export const history = {
  action: createAction<RequestPayload<HistoryPage>>('process/fetchProcessHistoryRequest'),
  success: outcomeAction<ProcessActivity[], HistoryPage>('process/fetchProcessHistorySuccess'),
  failure: outcomeAction<Error, HistoryPage>('process/fetchProcessHistoryFailure'),
};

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

export const processReducer = requestReducer(initialState, (on, builder) => {
  on(overview, {
    success: reply => ({ userInfomation: reply }),
    failure: { userInfomation: {} },
  });
  on(mastery, {
    busy: 'isLoadMateryLoading',
    request: { dataMatery: {} },
    success: reply => ({ dataMatery: reply }),
    failure: { dataMatery: {} },
  });
  on(chart, {
    success: reply => ({ dataChartSubjectId: reply }),
    failure: { dataChartSubjectId: [] },
  });
  builder
    .addCase(history.action, (state, { payload }) => {
      state.isLoading = true;
      state.isLoadmoreEnd = false;
      if (payload.timestamp !== 0) return;
      state.listProcess = [];
      state.timeStamp = 0;
    })
    .addCase(history.success, (state, { payload, meta }) => {
      // A page asked for before the list was emptied or grew no longer fits its end.
      if (meta.timestamp !== state.timeStamp) return;
      const timeLine = payload.at(-1)?.timeLine ?? 0;
      state.isLoading = false;
      state.isLoadmoreEnd = payload.length === 0 || timeLine === state.timeStamp;
      if (!state.isLoadmoreEnd) state.listProcess.push(...payload);
      state.timeStamp = timeLine;
    })
    .addCase(history.failure, (state, { meta }) => {
      if (meta.timestamp !== state.timeStamp) return;
      state.listProcess = [];
      state.isLoading = false;
    });
});
