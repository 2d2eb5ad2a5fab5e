import { Statistical } from '@/shared/constants/enums';
import { getNumberProcess, type StatLabelKey } from '@/shared/statistics';
import type { PracticeInfo } from '@/store/practice/types';

const accuracyOf = ({ accuracy }: Partial<PracticeInfo>) =>
  accuracy === undefined || accuracy === null || accuracy === ''
    ? '0%'
    : `${(Number(accuracy) || 0).toFixed(2)}%`;

/** The lines of the pupil's figures: key of icon and colour, label, value. */
export const practiceFigures = (
  info: Partial<PracticeInfo>,
): [key: StatLabelKey, label: string, value: string | number][] => [
  ['True', Statistical.number_of_correct_sentences, info.correctAnswer || 0],
  ['False', Statistical.number_of_wrong_sentences, info.inCorrectAnswer || 0],
  ['Acur', Statistical.accurency, accuracyOf(info)],
  ['Pause', Statistical.number_paused, info.pauseCount || 0],
  [
    'Speed',
    Statistical.answer_speed,
    getNumberProcess('Speed', { speed: Number(info.speed) || 0 }) ?? '',
  ],
];
