import { acceptList } from '../request/accept';
import { watchRequests } from '../request/worker';
import * as missionApi from './api';
import * as mission from './slice';

export const watchMissionAsync = watchRequests([
  {
    ...mission.missions,
    call: missionApi.getListMission,
    accept: acceptList,
    settle: 'none',
  },
  {
    ...mission.missionDetail,
    call: missionApi.getListMissionDetail,
    mode: 'latest',
    settle: 'none',
  },
]);
