import { useEffect, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { useSteady } from '@/shared/hooks/useSteady';
import { delay } from '@/shared/time';
import { showToast } from '@/shared/widgets/Toast';
import { type FileToSend, sendFile } from '@/store/answers/sendFile';
import { signedUrlAttachment } from '@/store/school-online/api';
import type { Form } from './forms';
import { type AnswerSheetQuestion, recordOf, type SheetAnswer } from './sheet';
import type { useSheetLoad } from './useSheetLoad';

const UNSENT =
  'Chưa gửi được câu trả lời. Câu trả lời được giữ trên máy này và sẽ gửi cùng câu tiếp theo.';

const TRIES = 3;

/** Milliseconds. */
const FRAME = 20;

/** A photo can't always be taken again: what a bad line loses is sent anew by itself. */
const sendPhoto = async (file: FileToSend, assignId: string): Promise<string> => {
  const { type: fileType } = file;
  const extensionFile = fileType.slice(fileType.indexOf('/') + 1);
  const road = {
    ask: () => signedUrlAttachment({ extensionFile, fileType, assignId }),
    wait: 2_000,
  };
  for (let count = 1; ; count += 1) {
    try {
      return await sendFile(file, road);
    } catch (error) {
      if (count === TRIES) throw error;
      await delay();
    }
  }
};

/**
 * What the pupil does on the sheet. An answer is a draft until "Trả lời"; whoever jumps, leaves or
 * hands in takes the drafts along.
 */
export const useSheetAnswers = (
  assignId: string,
  { keepsEmptyFields }: Form,
  { questions, keeper, setAnswers }: ReturnType<typeof useSheetLoad>,
) => {
  const [drafts, setDrafts] = useState<Record<string, SheetAnswer>>({});
  const newest = useRef(drafts);
  const [current, setCurrent] = useState(0);
  const shown = useRef<string>(undefined);
  const [isWriting, setWriting] = useState(false);
  const uploads = useRef(new Map<string, Set<Promise<unknown>>>());

  const question = questions[current];
  useEffect(() => {
    shown.current = question?.stepId;
  });

  const setNewest = (next: Record<string, SheetAnswer>) => {
    newest.current = next;
    setDrafts(next);
  };
  const savedOf = ({ stepId }: AnswerSheetQuestion): SheetAnswer | undefined =>
    keeper.current?.of(stepId);

  const put = async (asked: AnswerSheetQuestion) => {
    const { [asked.stepId]: draft, ...others } = newest.current;
    const target = keeper.current;
    if (!target) return undefined;
    const record = recordOf({ ...asked, ...savedOf(asked) }, draft ?? {}, {
      assignId,
      keepsEmpty: keepsEmptyFields,
    });
    setAnswers(before => [...before.filter(({ id }) => id !== record.id), record]);
    setNewest(others);
    const trouble = await target.put(record);
    setAnswers(target.answers());
    return trouble;
  };

  const flush = useSteady(() => {
    for (const asked of questions) if (newest.current[asked.stepId]) void put(asked);
  });
  useEffect(() => {
    const stopListening = onAppStateChange(state => {
      // The phone may end the app any time now.
      if (state !== 'active') flush();
    });
    return () => {
      stopListening();
      shown.current = undefined;
      flush();
    };
  }, [flush]);

  const change = (asked: AnswerSheetQuestion, part: SheetAnswer) =>
    setNewest({
      ...newest.current,
      [asked.stepId]: { ...newest.current[asked.stepId], ...part },
    });

  /** Ends when every photo of the question, or of all, has arrived or failed. */
  const photosArrived = async (stepId?: string) => {
    const ofQuestion = (key: string) => stepId === undefined || key === stepId;
    const waiting = [...uploads.current].flatMap(([key, work]) =>
      ofQuestion(key) ? [...work] : [],
    );
    const outcomes = await Promise.allSettled(waiting);
    return outcomes.every(({ status }) => status === 'fulfilled');
  };

  const addPhoto = async (asked: AnswerSheetQuestion, file: FileToSend) => {
    const arrival = sendPhoto(file, assignId).then(address => {
      const { imageAnswer } = { ...savedOf(asked), ...newest.current[asked.stepId] };
      change(asked, { imageAnswer: [address, ...(imageAnswer ?? [])] });
      if (shown.current !== asked.stepId) void put(asked);
    });
    const ofQuestion = uploads.current.get(asked.stepId) ?? new Set();
    uploads.current.set(asked.stepId, ofQuestion.add(arrival));
    try {
      await arrival;
    } finally {
      ofQuestion.delete(arrival);
    }
  };

  const show = (index: number) => {
    if (index !== current) flush();
    setCurrent(index);
  };

  return {
    question: question && { ...question, ...drafts[question.stepId] },
    current,
    isWriting,
    show,
    change,
    addPhoto,
    photosArrived,
    flush,
    /** Sends the answer on screen; true once it is stored and the pupil still stands there. */
    async answer(asked: AnswerSheetQuestion): Promise<boolean> {
      setWriting(true);
      try {
        // First the chosen letter gets its colour: an old phone takes a while for all the rest.
        await delay(FRAME);
        if (!(await photosArrived(asked.stepId))) return false;
        const trouble = await put(asked);
        if (trouble) showToast('error', 'Thông báo', UNSENT);
        return !trouble && shown.current === asked.stepId;
      } finally {
        setWriting(false);
      }
    },
  };
};
