import { dispatchSync } from '../request/dispatchSync';
import { describeRequests } from '../testing/requests';
import { createWorkerStore, serverAnswers } from '../testing/workerStore';
import * as test from './slice';
import type { TestQuestionDetail } from './types';
import { testPlayingSaga } from './worker';

const params = { testId: 'a', stepId: '2' };
const group = {
  typeData: 1,
  dataMaterial: { datas: [{ stepId: 1 }, { stepId: 2 }], dataMix: { contentHtml: 'Đoạn văn' } },
} satisfies TestQuestionDetail;
const list = [
  { stepId: 1, index: 0, status: 1 },
  { stepId: 2, index: 1, status: 0 },
];
const open = () => createWorkerStore(test.testPlayingReducer, testPlayingSaga).store;
const asked = { token: 'token-1', params };

describeRequests('a test', {
  start: {
    action: test.getTestStartRequest,
    payload: { params },
    reply: { testId: 'a' },
    keeps: state => state.testPlaying.starting,
    success: false,
    failure: false,
    latest: true,
  },
  'list of questions': {
    action: test.getListQuestionRequest,
    payload: { params },
    reply: list,
    keeps: state => state.testPlaying.listQuestion,
    success: list,
    failure: [],
    latest: true,
  },
  'a question of a group': {
    action: test.getTestQuesionDetailRequest,
    payload: { params },
    reply: group,
    keeps: state => state.testPlaying.currentQuestion,
    success: { stepId: 2, dataMix: { contentHtml: 'Đoạn văn' } },
    failure: null,
    latest: true,
  },
});

describe('while a test runs', () => {
  it('keeps the questions when a later list fails, and loses them when it is closed', async () => {
    const store = open();
    serverAnswers(list);
    await dispatchSync(store.dispatch, test.getListQuestionRequest, asked);
    serverAnswers(group);
    await dispatchSync(store.dispatch, test.getTestQuesionDetailRequest, asked);
    serverAnswers({ message: 'Bận' });
    await expect(dispatchSync(store.dispatch, test.getListQuestionRequest, asked)).rejects.toBe(
      'Bận',
    );
    expect(store.getState()).toMatchObject({ listQuestion: list, currentQuestion: { stepId: 2 } });

    store.dispatch(test.resetTestPlayingAction(null));
    expect(store.getState()).toMatchObject({ listQuestion: [], currentQuestion: null });
  });

  it('shows nothing of a test that was closed before the reply', async () => {
    const store = open();
    let answer: (response: Response) => void = () => {};
    jest.spyOn(globalThis, 'fetch').mockReturnValue(
      new Promise(resolve => {
        answer = resolve;
      }),
    );
    store.dispatch(test.getTestQuesionDetailRequest(asked));
    store.dispatch(test.resetTestPlayingAction(null));
    answer(new Response(JSON.stringify(group)));
    await new Promise(resolve => setTimeout(resolve, 20));
    expect(store.getState().currentQuestion).toBeNull();
  });

  it('takes a mark for later into the list, whichever form the id has', () => {
    const marked = test.testPlayingReducer(
      test.testPlayingReducer(undefined, test.listQuestion.success(list)),
      test.reviewLate.success({ stepId: '2', statusStep: 2 }),
    );
    expect(marked.listQuestion.map(({ status }) => status)).toEqual([1, 2]);
  });
});

describe('answers', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const body = { stepId: 2, dataOptionId: [7], dataOptionText: [null], isSkip: false };

  it('go out a second later, the newest alone', async () => {
    const store = open();
    const server = serverAnswers({ stepid: 3 }).mockClear();
    const [first, second] = [jest.fn(), jest.fn()];
    void dispatchSync(store.dispatch, test.postSendAnswerTestRequest, { token: '', body }).then(
      first,
    );
    await jest.advanceTimersByTimeAsync(500);
    void dispatchSync(store.dispatch, test.postSendAnswerTestRequest, {
      token: '',
      body: { ...body, dataOptionId: [8] },
    }).then(second);
    expect(store.getState()).toMatchObject({ isSending: true, isSkip: false });
    await jest.advanceTimersByTimeAsync(1_000);
    expect(server).toHaveBeenCalledTimes(1);
    expect(first).not.toHaveBeenCalled();
    expect(second).toHaveBeenCalledWith({ stepid: 3 });
    expect(store.getState()).toMatchObject({ isSending: false, isSkip: null });
  });
});
