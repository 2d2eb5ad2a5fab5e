import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import * as missionApi from './api';

describeEndpoints('missionApi', missionApi, withStandIn(), {
  getListMission: {
    sends: 'GET main/api/school-online/mission/listmission',
    reply: { length: 8, 0: { _id: 'TOAN-C9-1', subjectCode: 'TOAN' } },
  },
  getListMissionDetail: {
    given: [{ missionId: 'TOAN-C9-1' }],
    sends: 'GET main/api/school-online/mission/missiondetail/TOAN-C9-1',
    reply: { listProblem: [{ problemId: 'TOAN-C9-1-1' }, {}, {}], listTest: [{ markDone: 7 }, {}] },
  },
});
