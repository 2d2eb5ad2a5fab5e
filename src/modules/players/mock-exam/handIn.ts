import { askInfo, isHandedIn } from '@/components/common/mock-exam/askInfo';
import { isSameId } from '@/shared/ids';
import { isOutage, NETWORK_ERROR } from '@/store/http/transports';
import { refusalOf } from '@/store/mock-exam/attempt';
import type { AttemptRecord } from '@/store/mock-exam/record';
import { sendAnswerMockExam } from '@/store/school-online/examCalls';

/** "elsewhere": the server has the answers of another device, and keeps them. */
export type HandedIn = 'accepted' | 'elsewhere' | 'unwanted';

interface Options {
  record: AttemptRecord;
  /** Of the pupil who does the test. */
  token: () => string;
  /** Whoever has signed in meanwhile must not hand it in. */
  isWanted: () => boolean;
}

/**
 * Hands an attempt in, unless another device has: the server would put these answers in the place of
 * those. Rejects with the reason for the pupil.
 */
export const createHandIn = ({ record, token, isWanted }: Options) => {
  let isUntold = false;

  const isIn = async () => {
    const { testId, logId } = record.answers();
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
    const wasIn = await isInAlready();
    const dataSendAnswer = record.answers();
    const content = JSON.stringify(dataSendAnswer);
    const unheard = [...record.unheard()];
    const isAlone = unheard.every(sent => sent === content);
    if (wasIn && unheard.length === 0) return 'elsewhere';
    if (wasIn && isAlone) return 'accepted';
    if (!isWanted()) return 'unwanted';
    // What came in late from an earlier press makes room for the newest answers.
    record.send(content);
    let reply: unknown;
    try {
      reply = await sendAnswerMockExam({ dataSendAnswer });
    } catch (error) {
      if (isAlone && (await isIn().catch(() => false))) return 'accepted';
      if (!isOutage(error)) record.refuse(content);
      throw error;
    }
    const refusal = refusalOf(reply);
    if (!refusal) return 'accepted';
    record.refuse(content);
    throw new Error(refusal);
  };
};
