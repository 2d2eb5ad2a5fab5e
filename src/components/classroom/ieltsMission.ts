/*
 * Turns an IELTS assignment and a point in time into the texts and colours its row shows. Time
 * decides first: a span that has ended or not begun replaces the status, unless the work is
 * completed. Figures come from the totals of the assignment or, for a mock test without them, from
 * its sections.
 */
import { getIeltsSkillName, getIeltsStatusName } from '@/components/common/ielts/names';
import { getIeltsStatusColor } from '@/shared/theme/ielts';
import type { IeltsAssignment } from '@/store/ielts/types';
import { asList } from '@/store/request/slice';

export const NEUTRAL = 'rgba(109, 127, 179, 1)';
const NEUTRAL_SOFT = 'rgba(109, 127, 179, 0.2)';
const COMPLETED = 2;

/** A part that nobody has marked has no figure. */
const sum = (numbers: (number | undefined)[]) =>
  numbers.reduce<number>((total, number) => total + (number ?? 0), 0);

/** What the row of an IELTS assignment says. `now` in Unix seconds. */
export const describeIelts = ({ info, startTime, endTime }: IeltsAssignment, now: number) => {
  const { typePractice, status, totalCorrect, totalQuestion } = info;
  const isMock = !typePractice;
  const isOverdue = now > endTime && status !== COMPLETED;
  const isEarly = startTime > now && status !== COMPLETED;
  const color = getIeltsStatusColor(status);
  const soft = getIeltsStatusColor(status, 0.2);

  // Overdue is asked first, so it wins if both hold.
  const state = isOverdue
    ? { text: 'Overdue', color: NEUTRAL, background: NEUTRAL_SOFT }
    : isEarly
      ? { text: 'Not yet start', color: NEUTRAL, background: NEUTRAL_SOFT }
      : { text: getIeltsStatusName(status), color, background: soft };

  const sections = isMock && info.sections ? asList(info.sections) : undefined;
  const figures = () => {
    // Zero counts as a total: 3 correct of 0 gives " 3/0". Only a missing total leads on to the
    // sections.
    if (totalQuestion != null) return ` ${totalCorrect ?? 0}/${totalQuestion}`;
    if (!isMock) return undefined;
    // Sections of 10/20 and 5/20 add up to "  15/40".
    const correct = sum((sections ?? []).map(section => section.totalCorrect));
    return `  ${correct}/${sum((sections ?? []).map(section => section.totalQuestion))}`;
  };
  // A practice always has one, if only " not yet".
  const hasResult = typeof totalCorrect === 'number' || !isMock || sections !== undefined;
  // At the very second of `endTime` the work is not yet overdue, but can no longer be repeated.
  return {
    kind: isMock ? ' Mock test' : `Practice - ${getIeltsSkillName(typePractice) ?? ''}`,
    state,
    result: hasResult
      ? { figures: figures(), color: isOverdue ? NEUTRAL : color, background: soft }
      : undefined,
    mayRepeat: status === COMPLETED && endTime > now,
  };
};
