import { acceptList } from '../request/accept';
import { row, watchRequests } from '../request/worker';
import * as missionApi from './api';
import * as mission from './slice';

export const watchMissionAsync = watchRequests([
  row(mission.missions, {
    call: missionApi.getListMission,
    accept: acceptList,
    settle: 'none',
  }),
  row(mission.missionDetail, {
    call: missionApi.getListMissionDetail,
    mode: 'latest',
    settle: 'none',
  }),
]);
