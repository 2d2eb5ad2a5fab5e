/**
 * Answers to IELTS work. A page keeps its own inputs and is drawn once. It gets another `round`, and is
 * drawn anew, only when answers came from elsewhere. A report of what it showed anyway is dropped: it
 * would undo what another device wrote.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { useSteady } from '@/shared/hooks/useSteady';
import { createAnswerKeeper } from '@/store/answers/answerKeeper';
import { useAppSelector } from '@/store/hooks';
import type { IeltsStepAnswer } from '@/store/ielts-practice/types';
import type { IeltsAnswerChange } from '../pages/answerMessage';
import { answerTo, type IeltsWork, stepsOf } from './section';

const TIMEOUT = 5_000;
/** The same where an essay waits for it. */
const ESSAY_TIMEOUT = 15_000;
/** Longer nobody waits in silence: the write before a look may hang, too. */
const PATIENCE = 10_000;
/** Between two looks for a file that couldn't be read. */
const PAUSE = 5_000;

type Texts = readonly string[];

/**
 * An essay is one text: a letter typed into an old one would take the newer one's place. So its box waits
 * until the file was read, at the opening and on return from another app. "stuck": that failed or takes
 * long, and the pupil may choose to write.
 */
export type EssayState = 'waiting' | 'stuck' | 'open';

const isSame = (one: Texts = [], other: Texts = []) =>
  Array.from({ length: Math.max(one.length, other.length) }).every(
    (_, slot) => (one[slot] || '') === (other[slot] || ''),
  );

const withSlot = (texts: Texts, slot: number, value: string): string[] =>
  Array.from({ length: Math.max(texts.length, slot + 1) }, (_, place) =>
    place === slot ? value : (texts[place] ?? ''),
  );

interface Options {
  /** Practices list every step in their file and when handed in, mock tests what has an answer. */
  listsAll: boolean;
  /** Asks the service for the same work again, once the addresses have run out. */
  renew: () => Promise<IeltsWork>;
  /** Resolves once the page has reported what is being typed. */
  flush: () => Promise<void>;
}

/** The pupil's answers to a practice or to a section with all its parts. */
export const useIeltsAnswers = (work: IeltsWork | undefined, options: Options) => {
  const userId = useAppSelector(state => state.user.userJwt?.userId) ?? '';
  // The keeper outlives this drawing of the player.
  const newest = useRef(options);
  newest.current = options;
  const { listsAll } = options;
  /** Undefined until the file was read, couldn't be, or takes long. */
  const [answers, setAnswers] = useState<readonly IeltsStepAnswer[]>();
  /** Another number: answers came from elsewhere, and pages must be drawn with them. */
  const [round, setRound] = useState(0);
  const [essay, setEssay] = useState<EssayState>('waiting');

  const held = useMemo(() => {
    if (!work) return undefined;
    const isEssay = work.parts.length === 1 && work.parts[0]?.dataStandard !== undefined;
    const gaps = new Map(
      stepsOf(work).map(({ stepId, indexStart, indexEnd }) => [
        String(stepId),
        Array.from({ length: Math.max(1, indexEnd - indexStart + 1) }, () => ''),
      ]),
    );
    const complete = (given: readonly IeltsStepAnswer[]) => {
      const byStep = new Map(given.map(answer => [String(answer.stepId), answer]));
      return [...gaps].map(([stepId, open]) => {
        // The file of one essay may name its step otherwise.
        const texts = isEssay ? given[0]?.dataOptionText : undefined;
        return byStep.get(stepId) ?? answerTo(stepId, texts ?? open);
      });
    };
    const keeper = createAnswerKeeper<IeltsStepAnswer>({
      userId,
      attempt: work.attempt,
      file: {
        read: work.read,
        write: work.write,
        timeout: work.parts.some(({ dataStandard }) => dataStandard) ? ESSAY_TIMEOUT : TIMEOUT,
        form: listsAll ? complete : undefined,
        renew: async () => {
          const { attempt, read, write } = await newest.current.renew();
          if (attempt !== work.attempt) throw new Error('Another attempt');
          return { read, write };
        },
      },
    });
    const list = () => {
      const given = keeper.answers().map(answer =>
        // The file may be another program's.
        answer.dataOptionText ? answer : { ...answer, dataOptionText: [] },
      );
      return listsAll ? complete(given) : given;
    };
    /** What the pupil sees on pages and in boxes. */
    const seen = new Map<string, Texts>();
    const hasNews = () =>
      list().some(
        ({ stepId, dataOptionText }) => !isSame(dataOptionText, seen.get(String(stepId))),
      );
    const see = () => {
      for (const { stepId, dataOptionText } of list()) seen.set(String(stepId), dataOptionText);
    };
    return { keeper, gaps, list, seen, hasNews, see };
  }, [work, userId, listsAll]);

  const shown = useRef<typeof held>(undefined);
  /** Each read and each write may bring what was answered on another device. */
  const catchUp = useSteady(async (isRead?: boolean) => {
    if (!held || shown.current !== held) return;
    if (held.hasNews()) {
      await newest.current.flush();
      if (shown.current !== held) return;
      if (held.hasNews()) setRound(number => number + 1);
      held.see();
    }
    setAnswers(held.list());
    if (isRead) setEssay('open');
    if (isRead === false) setEssay(before => (before === 'open' ? before : 'stuck'));
  });

  useEffect(() => {
    if (!held) return;
    let isOpen = true;
    let isAway = false;
    /** The last look failed, or takes long. */
    let isStuck = false;
    let looks = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const look = async () => {
      clearTimeout(timer);
      looks += 1;
      const own = looks;
      const tell = (isRead?: boolean) => {
        if (!isOpen) return;
        if (!shown.current) held.see();
        shown.current = held;
        // One that began before the app was left says nothing of what came after.
        if (own !== looks) return catchUp();
        if (isRead !== undefined) isStuck = !isRead;
        catchUp(isRead);
      };
      // The task of an essay can be read before its text is there.
      const late = [setTimeout(tell, TIMEOUT), setTimeout(tell, PATIENCE, false)];
      const { state } = await held.keeper.refresh();
      for (const one of late) clearTimeout(one);
      // The pupil may answer meanwhile.
      if (isOpen && state === 'failed') timer = setTimeout(look, PAUSE);
      tell(state !== 'failed');
    };
    void look();
    const stop = onAppStateChange(state => {
      if (state === 'background') isAway = true;
      if (state !== 'active') return;
      if (isAway) setEssay(isStuck ? 'stuck' : 'waiting');
      isAway = false;
      void look();
    });
    return () => {
      isOpen = false;
      clearTimeout(timer);
      stop();
      shown.current = undefined;
      setAnswers(undefined);
      setEssay('waiting');
    };
  }, [held, catchUp]);

  const of = (stepId: string) => held?.list().find(answer => String(answer.stepId) === stepId);
  /** Stores it. Whatever becomes of the line, the next answer takes it along. */
  const put = (stepId: string, texts: string[]) => {
    if (!held?.gaps.has(stepId)) return;
    void held.keeper.put(answerTo(stepId, texts)).then(() => catchUp());
    setAnswers(held.list());
  };

  return {
    answers,
    round,
    essay,
    /** The pupil doesn't want to wait for it any longer. */
    openEssay: () => setEssay('open'),
    of,
    /** An essay. */
    write: (stepId: string, text: string) => {
      held?.seen.set(stepId, [text]);
      put(stepId, [text]);
    },
    /** On this device alone, for an essay that is still being typed. */
    keep: (stepId: string, text: string) => {
      if (!held?.gaps.has(stepId)) return;
      held.seen.set(stepId, [text]);
      void held.keeper.keep(answerTo(stepId, [text]));
    },
    /** Takes what a page reports: one slot, or the whole list of a step. */
    change: ({ stepId, value, indexSelect }: IeltsAnswerChange) => {
      if (!held?.gaps.has(stepId)) return;
      const seen = held.seen.get(stepId) ?? [];
      const next = Array.isArray(value) ? value : withSlot(seen, indexSelect, value);
      // Gaps report whenever they are left. One that wasn't touched must not undo another device's.
      if (isSame(next, seen)) return;
      held.seen.set(stepId, next);
      if (Array.isArray(value)) return put(stepId, value);
      const known = of(stepId)?.dataOptionText ?? [];
      const texts = known.length > 0 ? known : (held.gaps.get(stepId) ?? []);
      put(stepId, withSlot(texts, indexSelect, value));
    },
    /** Looks for what was answered on another device. */
    refresh: () => void held?.keeper.refresh().then(() => catchUp()),
    /** All answers, to hand them in; rejects as the keeper does while older ones may be missing. */
    gather: async (withoutLook: boolean): Promise<readonly IeltsStepAnswer[]> => {
      await held?.keeper.gather({ withoutLook });
      return held?.list() ?? [];
    },
    forget: () => held?.keeper.forget(),
  };
};

export type IeltsAnswers = ReturnType<typeof useIeltsAnswers>;
