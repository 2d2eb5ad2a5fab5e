import { describeEndpoints } from '../testing/endpoints';
import { withStandIn } from '../testing/standIn';
import { testPlayingApi } from './api';

const world = withStandIn('lop9');
const testId = 'KT-TOAN-C9-1';
const stepId = `${testId}.4`;
const params = { testId, stepId };
const given: [{ params: typeof params }] = [{ params }];
const body = { stepId, dataOptionId: [`${stepId}-0`], dataOptionText: [null], isSkip: false };
const question = {
  sends: `GET main/api/tests/questions/detail/${testId}/${stepId}`,
  given,
  reply: { typeData: 1, dataMaterial: { datas: [{}, { stepId }, {}] } },
};

describeEndpoints('testPlayingApi', testPlayingApi, world, {
  getTestInfo: { sends: `GET main/api/tests/info/${testId}`, given, reply: { testId } },
  getTestStart: { sends: `GET main/api/tests/start/${testId}?time=now`, given, reply: { testId } },
  getListQuestion: { sends: `GET main/api/tests/questions/${testId}`, given },
  getTestQuestionDetail: question,
  getOpenQuestion: question,
  sendAnswer: {
    sends: 'POST main/api/tests/sendanswer',
    given: [{ body }],
    body,
    reply: { stepid: `${testId}.5` },
  },
  reviewLate: {
    sends: `GET main/api/tests/reviewlater/${stepId}`,
    given,
    reply: { stepId, statusStep: 2 },
  },
  getTestDone: { sends: `GET main/api/tests/done/${testId}`, given },
});

test('an error record is no receipt for an answer or a whole test', async () => {
  world.server.faults.add({ path: '/main/*', status: 500 });
  const { token } = world;
  await expect(testPlayingApi.sendAnswer({ token, body })).rejects.toThrow('500');
  await expect(testPlayingApi.getTestDone({ token, params })).rejects.toThrow('500');
});
