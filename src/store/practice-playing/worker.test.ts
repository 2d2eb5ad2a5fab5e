import { describeRequests } from '../testing/requests';
import { createWorkerStore, serverAnswers } from '../testing/workerStore';
import * as practice from './slice';
import type { PracticeQuestion } from './types';
import { practicePlayingSaga } from './worker';

const params = { problemId: 'p', stepId: 2, flashcardId: 'f' };
const group = {
  typeData: 1 as const,
  dataMaterial: { listStep: [{ stepId: 1 }, { stepId: 2 }], dataMix: { contentHtml: 'Đoạn văn' } },
};
const answered = { isAnswer: false, status: 1 as const, nextStepId: 3, percentComplete: 40 };
const sent = { body: { isSkip: true } };

describeRequests('a practice', {
  information: {
    action: practice.getPracticeInfoRequest,
    payload: { params },
    reply: { status: 1, stepIdNow: 2 },
    keeps: ({ practicePlaying }) => practicePlaying.practiceInfo,
    success: { status: 1, stepIdNow: 2 },
    failure: null,
    latest: true,
  },
  'start, which must name a question': {
    action: practice.startPracticeRequest,
    payload: { params },
    reply: { stepIdNow: 1 },
    latest: true,
  },
  'a question': {
    action: practice.getQuestionDetailRequest,
    payload: { params },
    reply: group,
    keeps: ({ practicePlaying }) => [practicePlaying.practiceDetail, practicePlaying.isLoading],
    success: [group, false],
    failure: [null, false],
    latest: true,
  },
  'an answer, counted as the skip that was asked for': {
    action: practice.postSendAnswerRequest,
    payload: sent,
    reply: answered,
    keeps: ({ practicePlaying: { sendAnswerData, countAnswer, isSending } }) => [
      sendAnswerData,
      countAnswer,
      isSending,
    ],
    success: [
      { ...answered, isSkip: true },
      { totalCorrect: 0, totalInCorrect: 0, totalSkip: 1 },
      false,
    ],
    failure: [null, { totalCorrect: 0, totalInCorrect: 0, totalSkip: 0 }, false],
  },
  'the mark of a pupil, which ends the practice': {
    action: practice.postSendAnswerStudentRequest,
    payload: sent,
    reply: { isAnswer: true, status: 2 },
    keeps: ({ practicePlaying }) => practicePlaying.countAnswer.totalCorrect,
    success: 1,
    failure: 0,
    latest: true,
  },
  'statistics of a pause': {
    action: practice.pausePracticeRequest,
    payload: { params },
    reply: { correctAnswer: 0 },
    keeps: ({ practicePlaying }) => practicePlaying.pauseRes,
    success: { correctAnswer: 0 },
    failure: null,
    tells: 'nobody',
    latest: true,
  },
  'upload address of a recording': {
    action: practice.getPreSignedSpeakingRequest,
    payload: { extensionFile: 'mp3', fileName: 'a', stepId: 2 },
    reply: { status: 1, data: { preSignedUrl: 'a', urlFile: 'b' } },
    keeps: ({ practicePlaying }) => [practicePlaying.dataPreSigned, practicePlaying.isLoading],
    success: [{ status: 1, data: { preSignedUrl: 'a', urlFile: 'b' } }, false],
    failure: [null, false],
    newest: true,
  },
});

test.each([
  ['a start without a question', practice.startPracticeRequest, { message: 'Hết bài' }],
  ['a refused mark', practice.postSendAnswerStudentRequest, { status: 0, message: 'Hết bài' }],
  ['a refused model answer', practice.getNoAnswerStudentRequest, { status: 0, message: 'Hết bài' }],
])('%s is a failure, in the server’s words', async (_case, action, reply) => {
  serverAnswers(reply);
  const { store } = createWorkerStore(practice.practicePlayingReducer, practicePlayingSaga);
  const reason = await new Promise(reject =>
    store.dispatch(action({ token: 't', params, ...sent, reject } as never)),
  );
  expect(reason).toBe('Hết bài');
});

const selected = (...actions: Parameters<typeof practice.practicePlayingReducer>[1][]) =>
  actions.reduce<ReturnType<typeof practice.practicePlayingReducer> | undefined>(
    practice.practicePlayingReducer,
    undefined,
  );
const select = (detail: object, stepIdNow?: string | number) =>
  practice.selectCurrentQuestionAction({ ...detail, stepIdNow } as never);

test.each<[string, object, string | number | undefined, PracticeQuestion | null]>([
  ['the only question', { typeData: 0, dataStandard: { stepId: 9 } }, 1, { stepId: 9 }],
  [
    'the wanted one of a group',
    group,
    '2',
    { stepId: 2, ...{ dataMix: { contentHtml: 'Đoạn văn' } } },
  ],
  [
    'the first one of a group',
    group,
    '',
    { stepId: 1, ...{ dataMix: { contentHtml: 'Đoạn văn' } } },
  ],
  ['nothing in an error record', { status: 500, message: 'Lỗi' }, 1, null],
])('%s is selected', (_case, detail, stepId, question) => {
  expect(selected(select(detail, stepId))?.currentQuestion).toEqual(question);
});

test('an answer counts on from what the server has counted, also in texts', () => {
  const counts = { totalCorrects: '2', totalIncorrects: '0', totalSkip: 1 };
  const after = selected(
    select({ typeData: 0, dataStandard: { stepId: 1, ...counts } }),
    practice.postSendAnswerSuccess({ ...answered, isAnswer: true }),
  );
  expect(after?.countAnswer).toEqual({ totalCorrect: 3, totalInCorrect: 0, totalSkip: 1 });
});

test('an answer that arrives after its practice was left changes nothing in the next one', () => {
  const asked = { token: 't', body: { stepId: 1 } } as never;
  const next = selected(
    practice.postSendAnswerRequest(asked),
    practice.resetPracticePlaying(''),
    select({ typeData: 0, dataStandard: { stepId: 7, percentComplete: 0 } }, 7),
  );
  expect(next?.isSending).toBe(false);
  const late = [
    practice.postSendAnswerSuccess(answered, asked),
    practice.answer.failure(new Error(), asked),
  ];
  for (const outcome of late) {
    expect(practice.practicePlayingReducer(next, outcome)).toEqual(next);
  }
});

test('a start that fails after its practice was left keeps the next one’s question', async () => {
  let fail = (_: Error) => {};
  jest
    .spyOn(globalThis, 'fetch')
    .mockReturnValueOnce(new Promise((_, reject) => (fail = reject)) as Promise<Response>);
  const { store } = createWorkerStore(practice.practicePlayingReducer, practicePlayingSaga);
  store.dispatch(practice.startPracticeRequest({ token: 't', params }));
  store.dispatch(practice.resetPracticePlaying(''));
  store.dispatch(select(group, 2));
  fail(new Error());
  await new Promise(resolve => setTimeout(resolve, 5));
  expect(store.getState().currentQuestion?.stepId).toBe(2);
});

test('an answer on its way and its result leave the question on screen as it is', () => {
  const before = selected(select(group, 2));
  const after = [
    practice.postSendAnswerRequest(sent as never),
    practice.postSendAnswerSuccess(answered),
  ].reduce(practice.practicePlayingReducer, before);
  expect(after?.currentQuestion).toBe(before?.currentQuestion);
});
