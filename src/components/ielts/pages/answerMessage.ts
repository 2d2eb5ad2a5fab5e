import { jsonField, readJsonField, splitFrame } from '@/shared/messages/codec';

/** What a page reports of one step. Both ends use this file. */
export interface IeltsAnswerChange {
  /** A text is for one slot of the step, a list is the step's whole new answer. */
  value: string | string[];
  /** Number of the question, from 1. */
  index: number;
  /** The slot, from 0. */
  indexSelect: number;
  stepId: string;
}

export type IeltsPageSkill = 'reading' | 'listening' | 'vocabulary';

const WHOLE_LIST = '13';

/** Reading pages name their step's kind where the others say "notneed". */
export const writeAnswer = (
  skill: IeltsPageSkill,
  typeView: number,
  { value, index, indexSelect, stepId }: IeltsAnswerChange,
): string => {
  const slot = skill === 'reading' ? typeView : 'notneed';
  return [
    'answer',
    skill,
    Array.isArray(value) ? WHOLE_LIST : slot,
    jsonField({ value, index, indexSelect, stepId }),
  ].join('---');
};

const isText = (value: unknown): value is string => typeof value === 'string';

/** Undefined for whatever is no answer, or a broken one. */
export const readAnswer = (frame: string): IeltsAnswerChange | undefined => {
  const [kind, , mode, field] = splitFrame(frame, 4);
  if (kind !== 'answer') return undefined;
  const change = (readJsonField(field) ?? {}) as Partial<IeltsAnswerChange>;
  const { value, index, indexSelect, stepId } = change;
  const isSound = mode === WHOLE_LIST ? Array.isArray(value) && value.every(isText) : isText(value);
  const isPlace = Number.isInteger(indexSelect) && Number(indexSelect) >= 0;
  if (!isSound || value === undefined || !isPlace || !isText(stepId)) return undefined;
  return { value, index: Number(index), indexSelect: Number(indexSelect), stepId };
};
