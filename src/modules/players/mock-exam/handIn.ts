import { type Dispatch, type RefObject, type SetStateAction, useRef, useState } from 'react';
import { askMockExamInfo, isHandedIn } from '@/components/common/mock-exam/askMockExamInfo';
import { showAlert } from '@/platform/alert';
import { useAwake } from '@/shared/hooks/useAwake';
import { isSameId } from '@/shared/ids';
import { delay } from '@/shared/time';
import { isOutage } from '@/store/http/transports';
import { refusalOf } from '@/store/mock-exam/attempt';
import type { AttemptRecord } from '@/store/mock-exam/record';
import type { MockExamTestInfo } from '@/store/mock-exam/types';
import { toError } from '@/store/request/worker';
import { sendAnswerMockExam } from '@/store/school-online/examCalls';
import type { QuestionPageHandle } from '../shared/QuestionWebView';
import { useMissing } from '../shared/useMissing';
import type { MockExamDialog } from './dialogs';
import type { useMockExamTimeEnd } from './timeEnd';
import type { useMockExamPhotos } from './useMockExamPhotos';

/** Milliseconds. A server that can't tell how a test stands may take its answers all the same. */
const PATIENCE = 20_000;
const PAUSE = 1_000;

const IN_ALREADY =
  'Bài thi này đã được nộp trước đó, trên máy này hoặc máy khác. Lần này hệ thống không nhận thêm câu trả lời nào.';
const BEGUN_ANEW =
  'Bạn đã làm lại bài thi này từ đầu trên máy khác nên bài làm trên máy này không nộp được nữa. Bạn hãy rời khỏi bài thi rồi mở lại nhé.';

const isFromGateway = (error: unknown) => /^Error with status: 5/.test(toError(error).message);

/** "before": by another device, or by an earlier press without a reply. The server keeps what it has. */
type MockExamOutcome = 'accepted' | 'before' | 'unwanted';

interface Sending {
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
const createHandIn = ({ record, token, isWanted }: Sending) => {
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

interface Options {
  record: AttemptRecord;
  token: () => string;
  page: RefObject<QuestionPageHandle | null>;
  photos: ReturnType<typeof useMockExamPhotos>;
  timeEnd: ReturnType<typeof useMockExamTimeEnd>;
  /** The pupil has been told that the time is over. */
  isTimeEnd: boolean;
  isLeft: RefObject<boolean>;
  setDialog: Dispatch<SetStateAction<MockExamDialog | undefined>>;
  leave: () => void;
  showResult: () => void;
}

/** "Nộp bài": what is missing is asked about, then the answers set out. */
export const useMockExamHandIn = (options: Options) => {
  const { record, token, page, photos, timeEnd, isTimeEnd, isLeft } = options;
  const { setDialog, leave, showResult } = options;
  const [isSubmitting, setSubmitting] = useState(false);
  const isSending = useRef(false);
  const isAccepted = useRef(false);
  const missing = useMissing({ isTimeEnd, onStay: () => setDialog(undefined) });
  useAwake(isSubmitting && !missing.dialog);

  const [send] = useState(() => createHandIn({ record, token, isWanted: () => !isLeft.current }));
  const finish = (handedIn: MockExamOutcome) => {
    if (handedIn === 'unwanted') return;
    isAccepted.current = true;
    record.forget();
    photos.forget();
    if (handedIn === 'accepted') return setDialog('success');
    if (!isLeft.current)
      showAlert('Thông báo', IN_ALREADY, [{ text: 'Xem kết quả', onPress: showResult }]);
  };

  const submit = async () => {
    if (isSending.current || isAccepted.current || timeEnd.isTooEarly()) return;
    isSending.current = true;
    setSubmitting(true);
    try {
      await timeEnd.ended();
      if (isTimeEnd && !timeEnd.isTimeUp()) return timeEnd.goOn();
      await page.current?.flush();
      // Whoever has signed in meanwhile must not hand it in.
      const isReady =
        (await photos.settle()) || (await missing.askMissing('photos', photos.arrive));
      if (!isReady || isLeft.current) return;
      finish(await send());
    } catch (error) {
      if (isLeft.current) return;
      // Once the time is up nothing else leads out, and the answers are safe on the device.
      const wayOut = timeEnd.isTimeUp() ? [{ text: 'Rời khỏi', onPress: leave }] : [];
      showAlert('Woops', toError(error).message, [{ text: 'OK', style: 'cancel' }, ...wayOut]);
      setDialog(open => (open === 'pause' ? undefined : open));
    } finally {
      isSending.current = false;
      setSubmitting(false);
    }
  };

  return {
    submit,
    /** There is time left after all. Of a test that is being handed in, nothing may be answered any more. */
    goOn: () => {
      if (isSending.current && !missing.dialog) return;
      missing.close();
      timeEnd.goOn();
    },
    isSubmitting,
    isSending: () => isSending.current,
    isAccepted: () => isAccepted.current,
    missing: missing.dialog,
  };
};
