import { askInfo, isHandedIn } from '@/components/common/mock-exam/askInfo';
import { isSameId } from '@/shared/ids';
import { isOutage, NETWORK_ERROR } from '@/store/http/transports';
import { refusalOf } from '@/store/mock-exam/attempt';
import type { MockExamAnswerRecord } from '@/store/mock-exam/types';
import { sendAnswerMockExam } from '@/store/school-online/examCalls';

/** "earlier": the server has other answers than these, and keeps them. */
export type HandedIn = 'accepted' | 'earlier' | 'unwanted';

interface Options {
  /** Of the pupil who does the test. */
  token: () => string;
  /** The newest at each call. */
  answers: () => MockExamAnswerRecord;
  /** Whoever has signed in meanwhile must not hand it in. */
  isWanted: () => boolean;
}

/**
 * Hands an attempt in, once: the server would put the answers of this device in the place of what
 * another one has handed in. Rejects with the reason for the pupil.
 */
export const createHandIn = ({ token, answers, isWanted }: Options) => {
  /** These may have arrived: no reply came. */
  const unheard = new Set<string>();
  let isUntold = false;

  const isIn = async () => {
    const { testId, logId } = answers();
    const info = await askInfo({ testId, token: token() });
    return isHandedIn(info) && isSameId(info.logId, logId);
  };
  const isInAlready = async () => {
    try {
      return await isIn();
    } catch (error) {
      if (isOutage(error)) throw new Error(NETWORK_ERROR, { cause: error });
      // A server that takes answers but can't tell this holds up one press only.
      if (isUntold) return false;
      isUntold = true;
      throw error;
    }
  };

  return async (): Promise<HandedIn> => {
    if (await isInAlready()) {
      const isOurs = unheard.size === 1 && unheard.has(JSON.stringify(answers()));
      return isOurs ? 'accepted' : 'earlier';
    }
    if (!isWanted()) return 'unwanted';
    const dataSendAnswer = answers();
    const content = JSON.stringify(dataSendAnswer);
    unheard.add(content);
    let reply: unknown;
    try {
      reply = await sendAnswerMockExam({ dataSendAnswer });
    } catch (error) {
      if (await isIn().catch(() => false)) return 'accepted';
      throw error;
    }
    unheard.delete(content);
    const refusal = refusalOf(reply);
    if (refusal) throw new Error(refusal);
    return 'accepted';
  };
};
