/*
 * Turns a report into titled figures with icon, value and unit, ready to be drawn in order.
 * Missing numbers count as 0, so an empty report still gives the full set.
 */
import { AppConst } from '@/shared/constants/appConst';
import { AssignmentType } from '@/shared/constants/enums';
import type { ImageKey } from '@/shared/images';
import { convertSpeed } from '@/shared/statistics';
import { formatSecond } from '@/shared/time';
import type { AssignmentResult } from '@/store/school-online/types';

/** The two largest units of a duration, without the blank that others want at its end. */
export const toTime = (seconds: number | undefined): string =>
  formatSecond(Math.abs(seconds ?? 0)).trim();

/**
 * A value may be a number or finished text; the duration is text and has no unit.
 */
export interface Figure {
  title: string;
  icon: ImageKey;
  value: number | string;
  unit?: string;
  /** Of `getResultColor`. */
  kind?: string;
}

type Report = Partial<AssignmentResult>;

/**
 * Wrong and skipped questions are counted together as the difference, so 4 questions with 3
 * correct give 1. The report's own totalIncorrect isn't read.
 */
export const countsOf = ({ totalQuestion, totalCorrect }: Report): Figure[] => [
  {
    title: 'Tổng số câu',
    icon: 'totalQuestion',
    value: totalQuestion ?? 0,
    unit: 'Câu',
    kind: AppConst.totalQuestion,
  },
  {
    title: 'Số câu đúng',
    icon: 'r_correct',
    value: totalCorrect ?? 0,
    unit: 'Câu',
    kind: AppConst.totalCorect,
  },
  {
    title: 'Số câu sai và bỏ qua',
    icon: 'r_false',
    value: (totalQuestion ?? 0) - (totalCorrect ?? 0),
    unit: 'Câu',
    kind: AppConst.totalIncorect,
  },
];

/**
 * The title of the duration depends on the assignment type; anything but practice, even a missing
 * type, is worded as a test. The speed is converted and made a number again, so that callers can
 * round it.
 */
export const paceOf = ({ accuracy, speed, duration, assignmentType }: Report): Figure[] => [
  {
    title: 'Chính xác',
    icon: 'r_accuracy',
    value: accuracy ?? 0,
    unit: '%',
    kind: AppConst.totalExaclly,
  },
  {
    title: 'Tốc độ',
    icon: 'r_speed',
    value: Number(convertSpeed(speed)),
    unit: 'Câu/ phút',
    kind: AppConst.totalSpeed,
  },
  {
    title:
      assignmentType === AssignmentType.practice ? 'Thời gian luyện tập' : 'Thời gian kiểm tra',
    icon: 'r_time',
    value: toTime(duration),
    kind: AppConst.totalTime,
  },
];
