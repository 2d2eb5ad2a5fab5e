import { EXAM_COLLECTORS } from '@/shared/settings';
import { tokenWith } from '@/shared/testing/token';
import { provideToken } from '../http/token';
import { createWorkerStore } from '../testing/workerStore';
import type { ExamAction, SchoolExamEvent } from './examEvents';
import { schoolExamTracker } from './schoolExamTracker';
import { snowPlowReducer } from './slice';
import { snowPlowSaga } from './worker';

const UUID = /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/;
const usual = [...EXAM_COLLECTORS];

beforeEach(() => {
  jest.useFakeTimers({ now: 1_700_000_000_900 });
  const token = tokenWith({ userId: 'u 7', userName: 'truong9' });
  provideToken(() => token);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  EXAM_COLLECTORS.splice(0, EXAM_COLLECTORS.length, ...usual);
});

const track = async (statuses: number[], action: ExamAction = { action: 'DONE', testId: 't1' }) => {
  const sent = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response('ok', { status: statuses.shift() ?? 200 }));
  const { store, types } = createWorkerStore(snowPlowReducer, snowPlowSaga);
  await schoolExamTracker.trackWithProperties('SchoolExam', action, store.dispatch);
  await jest.advanceTimersByTimeAsync(0);
  return { sent, outcomes: () => types.slice(2) };
};

test('an event in the collectors’ form', async () => {
  const { sent, outcomes } = await track([], {
    action: 'ANSWER',
    testId: 't1',
    questionId: 's1',
    questionIndex: 1,
    timeNow: 1.5,
    optionId: '2,3',
  });
  const [address, { headers, body }] = sent.mock.calls[0] as unknown as [string, RequestInit];
  expect(address).toBe(`${usual[0]}event?token=u%207`);
  expect(headers).toEqual({ 'Content-Type': 'application/json' });
  const { schema, data }: { schema: string; data: SchoolExamEvent[] } = JSON.parse(String(body));
  expect(schema).toBe('iglu:com.snowplowanalytics.snowplow/payload_data/jsonschema/1-0-4');
  expect(JSON.stringify(data)).toMatch(
    /^\[{"e":"se","se_ca":"SchoolExam","browserName":"(ios|android)","se_ac":"ANSWER","se_pr":".*","eid":".*","tv":"js-3.24.2","tna":"sp","aid":"\1-velmora","p":"mob","cx":"u 7"}]$/,
  );
  expect(data[0]?.eid).toMatch(UUID);
  expect(data[0]?.se_pr).toMatch(
    /^{"action":"ANSWER","testId":"t1","questionId":"s1","questionIndex":1,"timeNow":1.5,"optionId":"2,3","localDevice":".*","userDevice":"app(ios|android)","userId":"u 7","userName":"truong9","timeLocal":1700000000}$/,
  );
  expect(outcomes()).toEqual(['TRACK_SNOW_PLOW_SUCCESS']);
});

test.each([
  [[201, 200], 'TRACK_SNOW_PLOW_SUCCESS'],
  [[204, 500, 200], 'TRACK_SNOW_PLOW_FAILURE'],
])('answered %j it goes to another collector a second later', async (statuses, outcome) => {
  EXAM_COLLECTORS.splice(0, 1, 'https://a/', 'https://b/');
  jest.spyOn(Math, 'random').mockReturnValue(0.4);
  const { sent, outcomes } = await track(statuses);
  jest.mocked(Math.random).mockReturnValue(0.6);
  await jest.advanceTimersByTimeAsync(999);
  expect(sent).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(sent.mock.calls.map(([address]) => String(address).slice(0, 10))).toEqual([
    'https://a/',
    'https://b/',
  ]);
  expect(outcomes()).toEqual([outcome]);
});

test.each<[string, () => unknown]>([
  ['signed out', () => provideToken(() => '')],
  ['without collectors', () => EXAM_COLLECTORS.splice(0)],
])('nothing is sent %s', async (_name, prepare) => {
  await prepare();
  const { sent, outcomes } = await track([]);
  expect(sent).not.toHaveBeenCalled();
  expect(outcomes()).toEqual([]);
});
