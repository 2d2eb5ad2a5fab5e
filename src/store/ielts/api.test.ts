import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import { ieltsApi } from './api';

const world = withStandIn();

describeEndpoints('ieltsApi', ieltsApi, world, {
  getGroupIelts: { sends: 'GET main/api/ielts/groups/IELTS', reply: { data: [{}, {}] } },
  getDetailIelts: {
    sends: 'GET main/api/ielts/data/starter',
    given: [{ id: 'starter' }],
    reply: { data: { data: [{ ieltsId: 'starter-1' }, {}, {}] } },
  },
  getConfigIelts: {
    sends: 'GET main/api/ielts/config/starter-1',
    given: [{ ieltsId: 'starter-1' }],
    reply: { data: { sectionListening: { type: 1 }, sectionReading: {}, sectionWriting: {} } },
  },
  getConfigAssignIelts: {
    sends: 'GET main/api/ielts/assignment/config/starter-1/bt-2',
    given: [{ configId: 'starter-1', ieltsId: 'bt-2' }],
    reply: { data: { typeSectionNow: 1 } },
  },
  getDataPractice: {
    sends: 'GET main/api/ielts/practice/listPractice/?type=2&num_page=1&_limit=10',
    given: [{ type: '2' }],
  },
  startPractice: {
    sends: 'POST main/api/ielts/practice/start/LT-2-1',
    given: [{ idPractice: 'LT-2-1' }],
  },
  problemHierachy: { sends: 'GET main/api/toefl/problemHierachy' },
  category: { sends: 'GET main/api/toefl/category' },
  listAssign: {
    sends: 'GET main/api/ielts/assignment/student/list-assign',
    reply: { data: expect.arrayContaining([expect.objectContaining({ _id: 'bt-1' })]) },
  },
  startIeltsSchool: {
    sends: 'GET main/api/ielts/assignment/student/start/bt-1',
    given: [{ id: 'bt-1' }],
  },
});
