import { describeEndpoints } from '../testing/endpoints';
import { describeRequests } from '../testing/requests';
import { withStandIn } from '../testing/standIn';
import { testResultApi } from './api';
import * as result from './slice';

const world = withStandIn('lop9');
const testId = 'KT-TOAN-C9-1';
const stepId = `${testId}.4`;
const params = { testId, stepId };
const given: [{ params: typeof params }] = [{ params }];
const results = {
  totalCorrects: 1,
  totalQuestion: 3,
  listQuestion: [
    { typeData: 1, dataMaterial: { data: [{ stepId: 1 }, { stepId: 2 }], dataMix: {} } },
    { typeData: 0, dataStandard: { stepId: 3 } },
    { typeData: 9, dataStandard: { stepId: 4 } },
  ],
};

describeEndpoints('testResultApi', testResultApi, world, {
  getTestDetail: {
    sends: `GET main/api/tests/detail/${testId}`,
    given,
    reply: { totalCorrects: 0, totalQuestion: 8 },
  },
});

describeRequests('a test', {
  result: {
    action: result.getTestDetailRequest,
    payload: { params },
    reply: results,
    keeps: ({ testResult }) => [testResult.questions.map(one => one.stepId), testResult.loading],
    success: [[1, 2, 3], false],
    failure: [[], false],
    latest: true,
  },
});
