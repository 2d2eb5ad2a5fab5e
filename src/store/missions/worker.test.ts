import { describeRequests } from '../testing/requests';
import { missionDetail, missions } from './slice';

describeRequests('missions', {
  list: {
    action: missions.action,
    reply: [{ _id: 'm1' }],
    keeps: ({ missionSchoolReducer: { data, isLoadingListMission } }) => [
      data,
      isLoadingListMission,
    ],
    success: [[{ _id: 'm1' }], false],
    failure: [[], false],
    tells: 'nobody',
  },
  'one mission, which says which': {
    action: missionDetail.action,
    payload: { missionId: 'm1' },
    reply: { listProblem: [] },
    keeps: ({ missionSchoolReducer }) => missionSchoolReducer.listProblem,
    success: { listProblem: [], missionId: 'm1' },
    failure: [],
    tells: 'nobody',
    latest: true,
  },
});
