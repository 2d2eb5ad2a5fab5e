import { askMockExamInfo, isHandedIn } from '@/components/common/mock-exam/askMockExamInfo';
import { isSameId } from '@/shared/ids';
import { delay } from '@/shared/time';
import { isOutage } from '@/store/http/transports';
import { refusalOf } from '@/store/mock-exam/attempt';
import type { AttemptRecord } from '@/store/mock-exam/record';
import type { MockExamTestInfo } from '@/store/mock-exam/types';
import { toError } from '@/store/request/worker';
import { sendAnswerMockExam } from '@/store/school-online/examCalls';

/** Milliseconds. A server that can't tell how a test stands may take its answers all the same. */
const PATIENCE = 20_000;
const PAUSE = 1_000;

const BEGUN_ANEW =
  'Bài thi này đã được làm lại từ đầu trên thiết bị khác nên lượt làm trên máy này không nộp được nữa. Bạn hãy rời khỏi và mở lại bài thi.';

const isFromGateway = (error: unknown) => /^Error with status: 5/.test(toError(error).message);

/** "before": by another device, or by an earlier press without a reply. The server keeps what it has. */
export type MockExamOutcome = 'accepted' | 'before' | 'unwanted';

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
  /** How the pupil stands with the test, or nothing: a busy server is asked twice. */
  const ask = () => {
    const askOnce = () => askMockExamInfo({ testId: record.answers().testId, token: token() });
    const askAgain = () => delay(PAUSE).then(askOnce);
    const asked = askOnce()
      .catch(askAgain)
      .catch(() => undefined);
    return Promise.race([asked, delay(PATIENCE).then(() => undefined)]);
  };
  const isOurs = ({ logId }: MockExamTestInfo) => isSameId(logId, record.answers().logId);
  const isIn = (info: MockExamTestInfo | undefined) =>
    info !== undefined && isHandedIn(info) && isOurs(info);

  return async (): Promise<MockExamOutcome> => {
    const before = await ask();
    const dataSendAnswer = record.answers();
    const content = JSON.stringify(dataSendAnswer);
    const isAlone = [...record.unheard()].every(sent => sent === content);
    if (isIn(before) && isAlone) return 'before';
    if (!isWanted()) return 'unwanted';
    // What came in late from an earlier press makes room for the newest answers. On a dead line nothing
    // leaves the device: what is in later is another one's.
    if (before) record.send(content);
    let reply: unknown;
    try {
      reply = await sendAnswerMockExam({ dataSendAnswer });
    } catch (error) {
      const info = await ask();
      if (isIn(info) && isAlone) return before ? 'accepted' : 'before';
      if (isOutage(error)) throw error;
      // A gateway gives up before the server does, which may still store them.
      if (isFromGateway(error)) record.send(content);
      else record.refuse(content);
      throw info?.logId && !isOurs(info) ? new Error(BEGUN_ANEW, { cause: error }) : error;
    }
    const refusal = refusalOf(reply);
    if (!refusal) return 'accepted';
    record.refuse(content);
    throw new Error(refusal);
  };
};
