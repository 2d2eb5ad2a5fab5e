import { useEffect, useMemo, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { createAnswerKeeper } from '@/store/answers/answerKeeper';
import { useAppSelector } from '@/store/hooks';
import type { IeltsStepAnswer } from '@/store/ielts-practice/types';
import type { IeltsAnswerChange } from '../pages/answerMessage';
import { answerTo, type IeltsWork, stepsOf } from './section';

const TIMEOUT = 5_000;

interface Options {
  /** Practices list every step in their file and when handed in, mock tests what has an answer. */
  listsAll: boolean;
  /** Asks the service for the same work again, once the addresses have run out. */
  renew: () => Promise<IeltsWork>;
}

/** The pupil's answers to a practice or to a section with all its parts. */
export const useIeltsAnswers = (work: IeltsWork | undefined, options: Options) => {
  const userId = useAppSelector(state => state.user.userJwt?.userId) ?? '';
  // The keeper outlives this drawing of the player.
  const renew = useRef(options.renew);
  renew.current = options.renew;
  const { listsAll } = options;
  /** Undefined until the file was read, or couldn't be. */
  const [answers, setAnswers] = useState<readonly IeltsStepAnswer[]>();

  const held = useMemo(() => {
    if (!work) return undefined;
    const gaps = new Map(
      stepsOf(work).map(({ stepId, indexStart, indexEnd }) => [
        stepId,
        Array.from({ length: Math.max(1, indexEnd - indexStart + 1) }, () => ''),
      ]),
    );
    const complete = (given: readonly IeltsStepAnswer[]) => {
      const byStep = new Map(given.map(answer => [answer.stepId, answer]));
      return [...gaps].map(([stepId, open]) => byStep.get(stepId) ?? answerTo(stepId, open));
    };
    const keeper = createAnswerKeeper<IeltsStepAnswer>({
      userId,
      attempt: work.attempt,
      file: {
        read: work.read,
        write: work.write,
        timeout: TIMEOUT,
        form: listsAll ? complete : undefined,
        renew: async () => {
          const { attempt, read, write } = await renew.current();
          if (attempt !== work.attempt) throw new Error('Another attempt');
          return { read, write };
        },
      },
    });
    return { keeper, gaps, complete };
  }, [work, userId, listsAll]);

  useEffect(() => {
    if (!held) return;
    const { keeper } = held;
    let isOpen = true;
    const show = () => isOpen && setAnswers(keeper.answers());
    void keeper.open().then(show);
    const stop = onAppStateChange(state => {
      if (state === 'active') void keeper.refresh().then(show);
    });
    return () => {
      isOpen = false;
      stop();
      setAnswers(undefined);
    };
  }, [held]);

  const of = (stepId: string) => held?.keeper.of(stepId);
  /** Stores it. Whatever becomes of the line, the next answer takes it along. */
  const put = (stepId: string, texts: string[]) => {
    if (!held?.gaps.has(stepId)) return;
    const { keeper } = held;
    const show = () => setAnswers(now => now && keeper.answers());
    void keeper.put(answerTo(stepId, texts)).then(show);
    // The keeper has it once it has looked at its own record.
    setTimeout(show);
  };

  return {
    answers,
    of,
    put,
    /** On this device alone, for what is still being typed. */
    keep: (stepId: string, texts: string[]) => void held?.keeper.keep(answerTo(stepId, texts)),
    /** Takes what a page reports: one slot, or the whole list of a step. */
    change: ({ stepId, value, indexSelect }: IeltsAnswerChange) => {
      if (Array.isArray(value)) return put(stepId, value);
      const texts = [...(of(stepId)?.dataOptionText ?? held?.gaps.get(stepId) ?? [])];
      if (indexSelect < 0 || indexSelect >= Math.max(texts.length, 1)) return;
      texts[indexSelect] = value;
      put(stepId, texts);
    },
    /** All answers once they are stored, to hand them in; rejects while any is missing. */
    settle: async (): Promise<IeltsStepAnswer[]> => {
      if (!held) return [];
      await held.keeper.settle();
      const given = held.keeper.answers();
      return listsAll ? held.complete(given) : given;
    },
    forget: () => held?.keeper.forget(),
  };
};

export type IeltsAnswers = ReturnType<typeof useIeltsAnswers>;
