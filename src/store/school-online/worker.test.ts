import { logOut } from '../auth/slice';
import { addPdfAnswerCached, pdfAnswersReducer } from '../pdf-answers/slice';
import { dispatchSync } from '../request/dispatchSync';
import { describeRequests } from '../testing/requests';
import { createWorkerStore, serverAnswers } from '../testing/workerStore';
import {
  actionSubmitV2Assignment,
  actionSubmitV2AssignmentSuccess,
  classes,
  fetchResultDetailAction,
  homework,
  info,
  questionContent,
  questionTitles,
  result,
  schoolOnlineReducer,
  start,
} from './slice';
import { submitProblem } from './submitProblem';
import { watchSchoolAsync } from './worker';

const refusal = { status: 0, message: 'Không' };
const outage = expect.objectContaining({ message: 'Network request failed' });
const work = { status: 1, data: [{ assignId: 'a1' }] };

describeRequests('school homework', {
  classes: {
    action: classes.action,
    reply: [{ classId: 'c1' }],
    keeps: ({ schoolOnline: { listClassUser, isLoading } }) => [listClassUser, isLoading],
    success: [[{ classId: 'c1' }], false],
    failure: [[], false],
    tells: 'nobody',
  },
  'homework of a class': {
    action: homework.action,
    payload: { classId: 'c1' },
    reply: work,
    keeps: ({ schoolOnline }) => schoolOnline.listHomeWork,
    success: { ...work, classId: 'c1' },
    failure: {},
    rejected: outage,
    newest: true,
  },
  'what an assignment is about': {
    action: info.action,
    payload: { assignId: 'a1' },
    reply: { status: 1, data: { name: 'Ôn tập' } },
    keeps: ({ schoolOnline }) => schoolOnline.infoAssignments,
    success: { status: 1, data: { name: 'Ôn tập' }, assignId: 'a1' },
    failure: {},
    rejected: outage,
  },
  'start of an assignment': {
    action: start.action,
    payload: { assignId: 'a1' },
    reply: { status: 1 },
    keeps: ({ schoolOnline }) => schoolOnline.createAssignments,
    success: { status: 1 },
    failure: {},
    refused: refusal,
    rejected: outage,
  },
  'titles of questions': {
    action: questionTitles.action,
    reply: { status: 1 },
    keeps: ({ schoolOnline }) => schoolOnline.listTitleQs,
    success: { status: 1 },
    failure: {},
    rejected: outage,
  },
  'one question': {
    action: questionContent.action,
    reply: { status: 1 },
    keeps: ({ schoolOnline }) => schoolOnline.listContentQs,
    success: { status: 1 },
    failure: {},
    rejected: outage,
  },
});

const setUp = () => createWorkerStore(schoolOnlineReducer, watchSchoolAsync);

test('a result that cannot be loaded leaves the last one, and its screen hears of it', async () => {
  const { store } = setUp();
  serverAnswers({ status: 1, data: { name: 'Ôn tập' } });
  const ask = (assignId: string) =>
    dispatchSync(store.dispatch, fetchResultDetailAction, { token: '', assignId });
  await ask('a1');
  const held = store.getState().resultDetail;
  expect(held).toMatchObject({ status: 1, assignId: 'a1' });

  serverAnswers();
  const failure = await ask('a2');
  expect(failure).not.toHaveProperty('status');
  expect(store.getState()).toMatchObject({ resultDetail: held, error: outage, isLoading: false });
  expect(result.success.type).toBe('schoolOnlineSlice/fetchResultDetailSuccess');
});

test.each([
  [{ status: 1 }, undefined],
  [{ status: 15, message: 'x' }, 'Cần làm tối thiểu 3 phút mới có thể nộp bài'],
  [{ status: 10, message: 'Đã hết giờ' }, 'Đã hết giờ'],
  [{ status: 10 }, 'Hết thời gian làm bài'],
  [{}, 'Lỗi'],
])('a homework is handed in with status 1 only: %j', async (reply, problem) => {
  const { store, types } = setUp();
  serverAnswers(reply);
  const heard = await dispatchSync(store.dispatch, actionSubmitV2Assignment, {
    token: '',
    assignId: 'a1',
  });
  expect(heard).toEqual(reply);
  expect(types.includes(actionSubmitV2AssignmentSuccess.type)).toBe(problem === undefined);
  expect(submitProblem(reply)).toBe(problem);
});

test('answers of PDF sheets live until sign-out, the newest of each homework', () => {
  const sheet = (assignId: string, stringQr: string) =>
    addPdfAnswerCached({ assignId, stringQr, answers: [] });
  const state = [sheet('a1', 'old'), sheet('a2', 'x'), sheet('a1', 'new')].reduce(
    pdfAnswersReducer,
    undefined as ReturnType<typeof pdfAnswersReducer> | undefined,
  );
  expect(state?.pdfAnswersCached).toMatchObject({
    a1: { stringQr: 'new' },
    a2: { stringQr: 'x' },
  });
  expect(pdfAnswersReducer(state, logOut())).toEqual({ pdfAnswersCached: {} });
});
