/**
 * Answers on a PDF's sheet. An input keeps nothing of its own: what is chosen or typed is a draft here
 * until "Trả lời", and whoever jumps, leaves the homework or the app, or hands in takes the drafts along.
 * The device keeps them at once: the phone may end the app at any letter.
 * A photo belongs to the question it was taken for, wherever the pupil is when it arrives.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { alertImageErr } from '@/shared/alerts';
import { useSteady } from '@/shared/hooks/useSteady';
import { delay } from '@/shared/time';
import { createUnfinished } from '@/shared/unfinished';
import { showToast } from '@/shared/widgets/Toast';
import type { KeptFile } from '../../shared/unsentFiles';
import type { Form } from './forms';
import type { TakenPhoto } from './inputs/takePhoto';
import { type AnswerSheetQuestion, recordOf, type SheetAnswer } from './sheet';
import type { useSheetLoad } from './useSheetLoad';

const UNSENT = 'Chưa gửi được câu trả lời. Câu này vẫn được lưu trên máy và sẽ được gửi sau.';

/** Milliseconds. */
const FRAME = 20;
/** A hanging line locks the sheet no longer: the answer goes on by itself. */
const LONGEST_LOCK = 2_000;

const none: readonly KeptFile[] = [];
const noWatch = () => () => {};

/** What a question's input needs to know of its photos that haven't arrived. */
export type WaitingPhotos = {
  waiting: readonly KeptFile[];
  /** Once the phone is done with it. The pupil may hand in or be elsewhere by then. */
  add: (taking: Promise<TakenPhoto>) => Promise<unknown>;
  isSending: (photo: KeptFile) => boolean;
  sendAgain: (photo: KeptFile) => Promise<void>;
  remove: (photo: KeptFile) => void;
};

export const useSheetAnswers = (
  assignId: string,
  { keepsEmptyFields }: Form,
  { questions, keeper, photos, arrived, setAnswers }: ReturnType<typeof useSheetLoad>,
) => {
  const [drafts, setDrafts] = useState<Record<string, SheetAnswer>>({});
  const newest = useRef(drafts);
  const [current, setCurrent] = useState(0);
  const shown = useRef<string>(undefined);
  const [isWriting, setWriting] = useState(false);
  const [unfinished] = useState(createUnfinished);
  const unsent = useSyncExternalStore(photos?.watch ?? noWatch, photos?.waiting ?? (() => none));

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

  const newestOf = (asked: AnswerSheetQuestion) =>
    recordOf({ ...asked, ...savedOf(asked) }, newest.current[asked.stepId] ?? {}, {
      assignId,
      keepsEmpty: keepsEmptyFields,
    });

  const put = async (asked: AnswerSheetQuestion) => {
    const target = keeper.current;
    if (!target) return undefined;
    const record = newestOf(asked);
    const { [asked.stepId]: _, ...others } = newest.current;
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

  const draft = (asked: AnswerSheetQuestion, part: SheetAnswer) => {
    const { stepId } = asked;
    setNewest({ ...newest.current, [stepId]: { ...newest.current[stepId], ...part } });
    void keeper.current?.keep(newestOf(asked));
  };

  /** Others may arrive any time, or are there already and not on the sheet: they stay. */
  const takeAway = (asked: AnswerSheetQuestion, photos: readonly unknown[] = []) => {
    const stored = savedOf(asked)?.imageAnswer ?? [];
    draft(asked, { imageAnswer: stored.filter(photo => !photos.includes(photo)) });
    void put(asked);
  };

  const change = (asked: AnswerSheetQuestion, part: SheetAnswer) => {
    const { imageAnswer: left } = part;
    if (left)
      takeAway(
        asked,
        asked.imageAnswer?.filter(photo => !left.includes(photo)),
      );
    else draft(asked, part);
  };

  const deliver = (photo: KeptFile) =>
    photos?.deliver(photo).catch(() => {
      // Taken back meanwhile, it is nobody's trouble any more.
      if (shown.current !== undefined && photos.isWaiting(photo)) alertImageErr();
    }) ?? Promise.resolve();
  const waitingOf = ({ stepId }: AnswerSheetQuestion) =>
    unsent.filter(({ asked }) => asked.stepId === stepId);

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
    photosOf: (asked: AnswerSheetQuestion): WaitingPhotos => ({
      waiting: waitingOf(asked),
      add: taking => {
        const { stepId, stepIndex } = asked;
        const keep = (photo: TakenPhoto) => {
          if (!photo) return photo;
          const { address, type } = photo;
          const extension = type.slice(type.indexOf('/') + 1);
          void deliver({ asked: { stepId, stepIndex }, address, type, extension });
          return undefined;
        };
        const tell = () => {
          alertImageErr();
          return false;
        };
        return unfinished.addChoice(taking.then(keep, tell));
      },
      isSending: photo => photos?.isOnItsWay(photo) === true,
      sendAgain: deliver,
      remove: photo => {
        const address = arrived.get(photo.asked);
        if (address) takeAway(asked, [address]);
        else photos?.remove(photo);
      },
    }),
    flush,
    /** Whether no photo is with the camera or being made smaller any more. */
    settle: unfinished.settle,
    /** The same for as long as it takes. */
    finish: unfinished.finish,
    /** Sends the answer on screen; true when the pupil may go on, and still stands there. */
    async answer(asked: AnswerSheetQuestion): Promise<boolean> {
      setWriting(true);
      try {
        // First the chosen letter gets its colour: an old phone takes a while for all the rest.
        await delay(FRAME);
        // A photo alone becomes the answer once it has arrived.
        const isAhead = !newest.current[asked.stepId] && !savedOf(asked) && waitingOf(asked).length;
        const stored = isAhead ? undefined : put(asked);
        void stored?.then(trouble => trouble && showToast('error', 'Thông báo', UNSENT));
        const trouble = await Promise.race([stored, delay(LONGEST_LOCK)]);
        return !trouble && shown.current === asked.stepId;
      } finally {
        setWriting(false);
      }
    },
  };
};
