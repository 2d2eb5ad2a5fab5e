import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type { MissionDetailRecord, MissionRecord } from './types';

const actions = requestActions('', failureForms.record);

export const missions = actions<{ token?: string }, MissionRecord[]>(
  'FETCH_LIST_MISSION_FROM_COURSEID_ACTION',
  'FETCH_LIST_MISSION_FROM_COURSEID_SUCCESS_ACTION',
  'FETCH_LIST_MISSION_FROM_COURSEID_FAILD_ACTION',
);
export const missionDetail = actions<{ token?: string; missionId: string }, MissionDetailRecord>(
  'FETCH_LIST_MISSION_DETAIL_FROM_COURSEID_ACTION',
  'FETCH_LIST_MISSION_DETAIL_FROM_COURSEID_SUCCESS_ACTION',
  'FETCH_LIST_MISSION_DETAIL_FROM_COURSEID_FAILD_ACTION',
);

export const { action: fetchListMissionFromCourseidAction } = missions;
export const { action: fetchListMissionDetailFromCourseidAction } = missionDetail;

/** No screen reads this slice: it belongs to the store's public shape. */
interface MissionState {
  data: MissionRecord[];
  isLoadingListMission: boolean;
  /** The mission loaded last, with its id: a record despite its name. */
  listProblem: Partial<MissionDetailRecord> & { missionId?: string };
  isLoadingMissDetail: boolean;
  error: Error | null;
}

const initialState: MissionState = {
  data: [],
  isLoadingListMission: true,
  listProblem: [] as object,
  isLoadingMissDetail: true,
  error: null,
};

export const missionSchoolReducer = requestReducer(initialState, on => {
  on(missions, {
    busy: 'isLoadingListMission',
    success: reply => ({ data: asList(reply) }),
    failure: ({ error }) => ({ data: [], error }),
  });
  on(missionDetail, {
    busy: 'isLoadingMissDetail',
    success: (reply, _, { missionId }) => ({ listProblem: { ...reply, missionId } }),
    failure: ({ error }) => ({ listProblem: [] as object, error }),
  });
});
