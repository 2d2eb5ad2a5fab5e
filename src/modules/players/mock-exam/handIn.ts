import { askInfo, isHandedIn } from '@/components/common/mock-exam/askInfo';
import { isSameId } from '@/shared/ids';
import { delay } from '@/shared/time';
import { isOutage, NETWORK_ERROR } from '@/store/http/transports';
import { refusalOf } from '@/store/mock-exam/attempt';
import type { AttemptRecord } from '@/store/mock-exam/record';
import type { MockExamTestInfo } from '@/store/mock-exam/types';
import { sendAnswerMockExam } from '@/store/school-online/examCalls';

/** Milliseconds. A server that hangs when it is asked must not keep anybody from handing in. */
const PATIENCE = 10_000;

const BEGUN_ANEW =
  'Bài thi này đã được làm lại từ đầu trên thiết bị khác nên lượt làm trên máy này không nộp được nữa. Bạn hãy rời khỏi và mở lại bài thi.';

/** "before": by another device, or by an earlier press without a reply. The server keeps what it has. */
export type HandedIn = 'accepted' | 'before' | 'unwanted';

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

  const ask = () => {
    const late = delay(PATIENCE).then(() => {
      throw new Error(NETWORK_ERROR);
    });
    return Promise.race([askInfo({ testId: record.answers().testId, token: token() }), late]);
  };
  const isOurs = ({ logId }: MockExamTestInfo) => isSameId(logId, record.answers().logId);
  const isIn = (info: MockExamTestInfo) => isHandedIn(info) && isOurs(info);

  /** Nothing where the server can't tell: that holds up one press only, it may take answers all the same. */
  const isInAlready = async (): Promise<boolean | undefined> => {
    try {
      return isIn(await ask());
    } catch (error) {
      if (isUntold) return undefined;
      isUntold = true;
      throw isOutage(error) ? new Error(NETWORK_ERROR, { cause: error }) : error;
    }
  };

  return async (): Promise<HandedIn> => {
    const wasIn = await isInAlready();
    const dataSendAnswer = record.answers();
    const content = JSON.stringify(dataSendAnswer);
    const isAlone = [...record.unheard()].every(sent => sent === content);
    if (wasIn && isAlone) return 'before';
    if (!isWanted()) return 'unwanted';
    // What came in late from an earlier press makes room for the newest answers.
    record.send(content);
    let reply: unknown;
    try {
      reply = await sendAnswerMockExam({ dataSendAnswer });
    } catch (error) {
      const info = await ask().catch(() => undefined);
      if (info && isAlone && isIn(info)) return wasIn === undefined ? 'before' : 'accepted';
      if (isOutage(error)) throw error;
      record.refuse(content);
      throw info?.logId && !isOurs(info) ? new Error(BEGUN_ANEW, { cause: error }) : error;
    }
    const refusal = refusalOf(reply);
    if (!refusal) return 'accepted';
    record.refuse(content);
    throw new Error(refusal);
  };
};
