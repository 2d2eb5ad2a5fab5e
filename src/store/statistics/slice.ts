import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type { AccountStatistic, LaboratoryItem } from './types';

const actions = requestActions('statisticSlice/', failureForms.error);

export const grades = actions<{ token?: string }, unknown[]>(
  'getStatisticFromCourseidAction',
  'getStatisticFromCourseidSuccess',
  'getStatisticFromCourseidFailed',
);
export const laboratory = actions<{ token?: string }, LaboratoryItem[]>(
  'laboratoryAction',
  'laboratorySuccessAction',
  'laboratoryFailedAction',
);
export const laboratorySearch = actions<{ token?: string; subjectCode: string }, LaboratoryItem[]>(
  'searchLaboratoryAction',
  'searchLaboratorySuccessAction',
  'searchLaboratoryFailedAction',
);
export const profile = actions<{ token?: string }, AccountStatistic>(
  'statisticProfileAction',
  'statisticProfileSuccessAction',
  'statisticProfileFailedAction',
);

export const { action: laboratoryAction } = laboratory;
export const { action: searchLaboratoryAction } = laboratorySearch;
export const { action: statisticProfileAction } = profile;

interface StatisticState {
  /** Shared by both laboratory lists. */
  isLoadLabora: boolean;
  laboratory: LaboratoryItem[];
  dataSearch: LaboratoryItem[];
  statisProfile: Partial<AccountStatistic>;
  // Nothing here reads these: they belong to the store's public shape.
  isLoadingStatistic: boolean;
  /** Numbers stand in until the first reply. */
  data: unknown[];
  error: Error | null;
  isLoadStatProfi: boolean;
}

const initialState: StatisticState = {
  isLoadingStatistic: true,
  data: [1, 2, 3, 4],
  error: null,
  isLoadLabora: true,
  laboratory: [],
  dataSearch: [],
  isLoadStatProfi: true,
  statisProfile: {},
};

export const statisticReducer = requestReducer(initialState, on => {
  on(grades, {
    busy: 'isLoadingStatistic',
    success: reply => ({ data: asList(reply) }),
    failure: error => ({ data: [], error }),
  });
  on(laboratory, { busy: 'isLoadLabora', keeps: 'laboratory' });
  on(laboratorySearch, { busy: 'isLoadLabora', keeps: 'dataSearch' });
  on(profile, {
    busy: 'isLoadStatProfi',
    keeps: 'statisProfile',
    // Null: a new pupil has none yet.
    success: reply => ({ statisProfile: reply ?? {} }),
  });
});
