import { useEffect, useMemo, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { tryReadClaims } from '@/shared/account/claims';
import { alertNetwork } from '@/shared/alerts';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { noteServerTime } from '@/shared/trustedNow';
import { type AnswerKeeper, createAnswerKeeper } from '@/store/answers/answerKeeper';
import { generateStringQrcodeAssigment } from '@/store/answers/qrString';
import type { PdfAnswerRecord } from '@/store/answers/types';
import { useAppDispatch, useAppSelector, useSenderToken } from '@/store/hooks';
import { addPdfAnswerCached } from '@/store/pdf-answers/slice';
import { getAssignmentDoing, signedUrlAttachment } from '@/store/school-online/api';
import type { AssignmentDoingData } from '@/store/school-online/types';
import { type Asked, type UnsentFiles, unsentFilesOf } from '../../shared/unsentFiles';
import type { Form } from './forms';
import { inOrder, questionsOf, recordOf, withAnswers } from './sheet';

const NO_DOING = 'Bạn vui lòng kiểm tra kết mạng rồi thử lại! statusCode: 5004';

/** Of a read or write after an answer. One that takes longer goes along with the next. */
const TIMEOUT = 10_000;
/** Milliseconds. The storage of photos isn't ready at once. */
const UPLOAD_WAIT = 2_000;

const askDoing = async (assignId: string): Promise<AssignmentDoingData> => {
  const { data } = (await getAssignmentDoing({ assignId })) ?? {};
  if (!Array.isArray(data?.data) || !data.answerUrlPremade) throw new Error('No attempt');
  return data;
};

/** Where the reply names no attempt, all homework would share one. */
const attemptOf = ({ logId, startTime }: AssignmentDoingData, assignId: string) =>
  logId || `pdf-${assignId}-${startTime}`;

export type PdfKeeper = AnswerKeeper<PdfAnswerRecord>;

/** The questions of a PDF homework with what the pupil has answered so far. */
export const useSheetLoad = (assignId: string, { keepsEmptyFields }: Form) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(({ auth }) => auth.token);
  const [answers, setAnswers] = useState<readonly PdfAnswerRecord[]>([]);
  const senderToken = useSenderToken();
  const keeper = useRef<PdfKeeper>(undefined);
  const files = useRef<UnsentFiles>(undefined);
  /** Addresses of photos that have just arrived: the pupil may be taking one away. */
  const [arrived] = useState(() => new WeakMap<Asked, string>());

  const open = async () => {
    const doing = await askDoing(assignId);
    noteServerTime(doing.timeServer);
    const questions = questionsOf(doing.data);
    const userId = tryReadClaims(token)?.userId ?? '';
    const attempt = attemptOf(doing, assignId);
    const note = (given: readonly PdfAnswerRecord[]) => {
      const ordered = inOrder(questions, given);
      const stringQr = generateStringQrcodeAssigment(assignId, questions, ordered);
      setAnswers(ordered);
      dispatch(addPdfAnswerCached({ assignId, stringQr, answers: ordered }));
    };
    const current = createAnswerKeeper<PdfAnswerRecord>({
      userId,
      attempt,
      file: {
        read: doing.answerUrlPremade,
        write: doing.preSignedUrlAnswer,
        timeout: TIMEOUT,
        tries: 3,
        renew: async () => {
          const now = await askDoing(assignId);
          // Somebody else may have signed in, or the homework been begun anew.
          if (attemptOf(now, assignId) !== attempt) throw new Error('Another attempt');
          return { read: now.answerUrlPremade, write: now.preSignedUrlAnswer };
        },
        form: given => inOrder(questions, given),
      },
      record: note,
    });
    keeper.current = current;
    const reading = current.open();
    const photos = unsentFilesOf(`${userId}/${attempt}`, {
      token: senderToken,
      ask: file => signedUrlAttachment({ ...file, assignId }),
      wait: UPLOAD_WAIT,
      add: async (photographed, address) => {
        arrived.set(photographed, address);
        const asked = questions.find(({ stepId }) => stepId === photographed.stepId);
        if (!asked) return;
        await reading;
        const saved = current.of(asked.stepId);
        const imageAnswer = [address, ...(saved?.imageAnswer ?? [])];
        const options = { assignId, keepsEmpty: keepsEmptyFields };
        await current.keep(recordOf({ ...asked, ...saved }, { imageAnswer }, options));
        // While a slow line stored it, it would stand on the sheet twice, and one be taken away.
        void current.send().then(() => setAnswers(current.answers()));
      },
    });
    // Before the answers are there: the pupil may hand in at once.
    files.current = photos;
    const found = await reading;
    note(found.answers);
    void photos.resume();
    return { doing, questions, found, photos };
  };

  const begin = useLatest();
  const { state, data, reload } = useLoaded(assignId, async () => {
    const isHere = begin();
    const opened = await open().catch(error => {
      if (isHere()) alertNetwork(undefined, NO_DOING);
      throw error;
    });
    const { found } = opened;
    if (found.state === 'failed' && isHere()) {
      // The pupil goes on with what this device knows; the file's answers come in with the next one.
      alertNetwork(undefined, `${found.error.message} statusCode: 5001`);
    }
    return opened;
  });

  // The pupil may have gone on with another device.
  useEffect(
    () =>
      onAppStateChange(async next => {
        if (next !== 'active' || !keeper.current) return;
        const found = await keeper.current.refresh();
        setAnswers(found.answers);
      }),
    [],
  );

  const questions = useMemo(() => withAnswers(data?.questions ?? [], answers), [data, answers]);
  const { doing, photos } = data ?? {};
  return { state, reload, open, doing, photos, questions, keeper, files, arrived, setAnswers };
};
