import { showAlert } from '@/platform/alert';
import type { ExamAnswerCache } from '../answers/records';
import type { UserAnswerItem } from '../answers/userAnswers';
import { dispatchSync } from '../request/dispatchSync';
import type { ExamTestInfo } from '../school-exam/types';
import { createWorkerStore, serverAnswers } from '../testing/workerStore';
import * as exam from './slice';
import type { ExamQuestionFile } from './types';
import { examPlayingSaga } from './worker';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const answer = (stepId: string | number, option: number): UserAnswerItem => ({
  stepId,
  dataOptionId: [option],
  isSkip: false,
  studentDoRight: null,
  timeUpdate: 1,
});
const record = (logId: string | number, data: UserAnswerItem[] = []): ExamAnswerCache => ({
  logId,
  data,
  timeUpdate: 1,
  isDone: false,
});
const question = (stepId: number) => ({
  typeData: 0,
  dataStandard: { stepId, stepIndex: stepId - 1 },
});
const file: ExamQuestionFile = { testId: 't', data: [question(1), question(2)], encrypt: 'e' };

const start = () => createWorkerStore(exam.examPlayingReducer, examPlayingSaga).store;

test('one record an attempt, and no other exam’s answers on the screen', () => {
  const store = start();
  store.dispatch(exam.testInfo.success({ logId: '7' } as ExamTestInfo));
  store.dispatch(exam.saveUserCacheAnswerAction(record('7')));
  store.dispatch(exam.saveUserCacheAnswerAction(record(7, [answer(1, 2)])));
  // A photo of the exam before has just arrived.
  store.dispatch(exam.saveUserCacheAnswerAction(record(6, [answer(1, 9)])));
  const { answerCaches, userAnswer } = store.getState();
  expect(answerCaches).toEqual([record(7, [answer(1, 2)]), record(6, [answer(1, 9)])]);
  expect(userAnswer).toEqual([answer(1, 2)]);

  store.dispatch(exam.resetSchoolCoreAction());
  expect(store.getState()).toMatchObject({ answerCaches, userAnswer: [], examTestInfo: null });
});

test('a question is shown with its own answer, and saving leaves its page alone', () => {
  const store = start();
  store.dispatch(exam.questionFile.success(file));
  store.dispatch(exam.saveUserCacheAnswerAction(record(7, [answer('2', 4)])));
  store.dispatch(exam.setCurrentQsSchoolAction({ stepId: '2' }));
  const { currentQuestion } = store.getState();
  expect(currentQuestion).toMatchObject({ stepId: 2, userOptionId: [4], imageAnswer: [] });
  store.dispatch(exam.saveUserCacheAnswerAction(record(7, [answer('2', 5)])));
  expect(store.getState().currentQuestion).toBe(currentQuestion);
  store.dispatch(exam.setCurrentQsSchoolAction({ stepId: 1 }));
  expect(store.getState().currentQuestion).toMatchObject({ stepId: 1, userOptionId: [] });
});

const UNREADABLE = 'Unknow error';
test.each([
  ['without ids', { data: [question(1)] }, UNREADABLE],
  ['without a list', { testId: 't' }, UNREADABLE],
  ['with a broken group', { testId: 't', data: [{ typeData: 1 }] }, UNREADABLE],
  ['of an error', { message: 'Hết hạn' }, 'Hết hạn'],
])('a question file %s is none', async (_, reply, error) => {
  const store = start();
  serverAnswers(reply);
  const asked = { token: 't', urlDoing: 'https://a.vn/q.json' };
  await expect(dispatchSync(store.dispatch, exam.getQuestionDoingRequest, asked)).rejects.toBe(
    error,
  );
  expect(store.getState()).toMatchObject({ error, isLoading: false, listQuestion: [] });
});

test.each([
  [{ status: 0, msg: 'Đã nộp' }, 'ERROR', 'Đã nộp', false],
  [{ status: 0 }, 'ERROR', 'Unknow', false],
  [{ status: 2, message: 'Sau' }, 'Sau', undefined, true],
  [undefined, 'Network request failed', undefined, true],
])('handing in, answered %j, fails with "%s"', async (reply, text, alert, isSubmit) => {
  jest.mocked(showAlert).mockClear();
  const store = start();
  serverAnswers(reply);
  const asked = { token: 't', body: {} as never };
  await expect(dispatchSync(store.dispatch, exam.submitExamTestRequest, asked)).rejects.toBe(text);
  expect(store.getState()).toMatchObject({ loadingSubmit: false, isSubmit });
  expect(jest.mocked(showAlert).mock.calls.map(([title, words]) => [title, words])).toEqual(
    alert ? [['Thông báo', alert]] : [],
  );
});
