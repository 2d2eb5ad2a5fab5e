import { tryReadClaims } from '@/shared/account/claims';
import { takeTurns } from '@/shared/takeTurns';
import { delay } from '@/shared/time';
import type { useAppStore } from '../hooks';
import { questionOf } from '../players/question';
import { dispatchSync } from '../request/dispatchSync';
import { testPlayingApi } from '../test-playing/api';
import { asReceipt } from '../test-playing/receipt';
import { postSendAnswerTestRequest } from '../test-playing/slice';
import type { TestAnswerBody } from '../test-playing/types';
import { type Answers, createAnswers } from './unsent';
import { testsWithUnsentAnswers, unsentRecord } from './unsentRecord';

type Store = Pick<ReturnType<typeof useAppStore>, 'getState' | 'dispatch'>;

const userOf = (token: string) => tryReadClaims(token)?.userId ?? '';

/** Milliseconds. Of two answers within this the worker drops the first, which then never settles. */
const APART = 1_000;
/** Each pupil has a queue, and the next one's may begin right after a sign-out. */
const inTurn = takeTurns();

const sets = new WeakMap<Store['dispatch'], Map<string, Answers>>();

/** The signed-in pupil's answers to a test: one set, however many players show it. */
export const answersToTest = (store: Store, id: string | number): Answers => {
  const testId = String(id);
  const token = () => store.getState().auth.token;
  let sender = token();
  const owner = userOf(sender);
  const key = `${owner} ${testId}`;
  const known = sets.get(store.dispatch) ?? new Map<string, Answers>();
  sets.set(store.dispatch, known);
  const found = known.get(key);
  if (found) return found;

  // Tokens are renewed; but whoever signs in after this pupil sends answers of their own.
  const senderNow = () => {
    if (userOf(token()) === owner) sender = token();
    return sender;
  };
  const post = async (body: TestAnswerBody) => {
    const request = { token: senderNow(), body };
    // The worker belongs to whoever is signed in now.
    const reply = await (userOf(token()) === owner
      ? dispatchSync(store.dispatch, postSendAnswerTestRequest, request)
      : testPlayingApi.sendAnswer(request));
    return asReceipt(reply);
  };
  const answers = createAnswers({
    pupil: owner,
    async post(body) {
      const { reply } = await inTurn(async () => {
        const sent = { reply: post(body) };
        await Promise.race([sent.reply.catch(() => {}), delay(APART)]);
        return sent;
      });
      return reply;
    },
    async askQuestion(stepId) {
      const asked = { token: senderNow(), params: { testId, stepId } };
      const reply = await testPlayingApi.getOpenQuestion(asked);
      const question = questionOf(reply, 'datas', stepId);
      if (question) return question;
      asReceipt(reply);
      throw new Error('No question');
    },
    record: unsentRecord(owner, testId),
  });
  known.set(key, answers);
  return answers;
};

/** Sends what an earlier run of the app had to leave on the device. */
export const sendLeftAnswers = async (store: Store): Promise<void> => {
  const owner = userOf(store.getState().auth.token);
  for (const testId of await testsWithUnsentAnswers(owner)) {
    const answers = answersToTest(store, testId);
    await answers.restored;
    void answers.sendAll();
  }
};
