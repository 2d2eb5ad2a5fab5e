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
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { addPdfAnswerCached } from '@/store/pdf-answers/slice';
import { getAssignmentDoing } from '@/store/school-online/api';
import type { AssignmentDoingData } from '@/store/school-online/types';
import { inOrder, questionsOf, withAnswers } from './sheet';

const NO_DOING = 'Bạn vui lòng kiểm tra kết mạng rồi thử lại! statusCode: 5004';

/** Of a read or write after an answer. One that takes longer goes along with the next. */
const TIMEOUT = 10_000;

const askDoing = async (assignId: string): Promise<AssignmentDoingData> => {
  const { data } = (await getAssignmentDoing({ assignId })) ?? {};
  if (!Array.isArray(data?.data) || !data.answerUrlPremade) throw new Error('No attempt');
  return data;
};

export type PdfKeeper = AnswerKeeper<PdfAnswerRecord>;

/** The questions of a PDF homework with what the pupil has answered so far. */
export const useSheetLoad = (assignId: string) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(({ auth }) => auth.token);
  const [answers, setAnswers] = useState<readonly PdfAnswerRecord[]>([]);
  const keeper = useRef<PdfKeeper>(undefined);

  const open = async () => {
    const doing = await askDoing(assignId);
    noteServerTime(doing.timeServer);
    const questions = questionsOf(doing.data);
    keeper.current = createAnswerKeeper<PdfAnswerRecord>({
      userId: tryReadClaims(token)?.userId ?? '',
      attempt: doing.logId,
      file: {
        read: doing.answerUrlPremade,
        write: doing.preSignedUrlAnswer,
        timeout: TIMEOUT,
        tries: 3,
        renew: async () => {
          const { answerUrlPremade: read, preSignedUrlAnswer: write } = await askDoing(assignId);
          return { read, write };
        },
        form: given => inOrder(questions, given),
      },
      record: given => {
        const ordered = inOrder(questions, given);
        const stringQr = generateStringQrcodeAssigment(assignId, questions, ordered);
        setAnswers(ordered);
        dispatch(addPdfAnswerCached({ assignId, stringQr, answers: ordered }));
      },
    });
    const found = await keeper.current.open();
    setAnswers(found.answers);
    return { doing, questions, found };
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
  return { state, reload, open, doing: data?.doing, questions, keeper, setAnswers };
};
