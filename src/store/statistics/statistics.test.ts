import { describeEndpoints } from '../testing/endpoints';
import { describeRequests } from '../testing/requests';
import { withStandIn } from '../testing/standIn';
import { reportApi } from './api';
import * as statistics from './slice';

const world = withStandIn();
const list = [{ id: 'a' }];
const nobody = 'nobody';

describeEndpoints('reportApi', reportApi, world, {
  getStatistic: {
    sends: 'GET main/api/school-online/report/practice/grades',
    offline: new Error('Network request failed'),
  },
  getLaboratory: { sends: 'GET main/api/laboratory/find' },
  getLaboratorySearch: {
    sends: 'GET main/api/laboratory/find?subjectCode=HOAHOC&',
    given: [{ subjectCode: 'HOAHOC' }],
    reply: [{}, {}],
  },
  getStatisticProfile: { sends: 'GET main/api/account/statistic' },
});

describeRequests('statistics', {
  grades: {
    action: statistics.grades.action,
    reply: list,
    keeps: state => state.statisticReducer.data,
    success: list,
    failure: [],
    tells: nobody,
  },
  laboratory: {
    action: statistics.laboratory.action,
    reply: list,
    keeps: ({ statisticReducer: { laboratory, isLoadLabora } }) => [laboratory, isLoadLabora],
    success: [list, false],
    failure: [[], false],
    tells: nobody,
  },
  'laboratory of a subject': {
    action: statistics.laboratorySearch.action,
    reply: list,
    keeps: state => state.statisticReducer.dataSearch,
    success: list,
    failure: [],
    tells: nobody,
    latest: true,
  },
  'figures of the pupil': {
    action: statistics.profile.action,
    reply: { accuracy: 80 },
    keeps: state => state.statisticReducer.statisProfile,
    success: { accuracy: 80 },
    failure: {},
    tells: nobody,
  },
});
