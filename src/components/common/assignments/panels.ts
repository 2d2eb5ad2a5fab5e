/*
 * Decides what an assignment card shows, with pure functions and lookup tables and no state of its
 * own. `panelOf` comes first: it turns status, pause and permission into a panel number. That
 * number then goes to `rowsOf` for the figures and to `wordsOf` for the sentence, while
 * `pictureOf` goes by the status itself. A panel unknown to them yields no rows and no words
 * instead of an error.
 */
import { AppConst } from '@/shared/constants/appConst';
import {
  AssigmentInfoStatus,
  AssignmentContentType,
  AssignmentType,
} from '@/shared/constants/enums';
import type { ImageKey } from '@/shared/images';
import type { StatLabelKey } from '@/shared/statistics';
import { COLORS } from '@/shared/theme/colors';
import type { AssignmentInfo } from '@/store/school-online/types';

const { ToDo, Doing, Submit, Done, NotOpen, TimeOutDontDo } = AssigmentInfoStatus;

/** What the card offers: mostly by the assignment's status, whose codes these are. */
export const Panel = {
  start: ToDo,
  resume: Doing,
  submitted: Submit,
  done: Done,
  notOpen: NotOpen,
  paused: 5,
  handIn: TimeOutDontDo,
  resultLater: 8,
  noResult: 9,
} as const;

export interface CardContent {
  info: AssignmentInfo;
  /** As the list told it; it decides about the time. */
  assignmentType?: number;
  isPause?: boolean;
  /** Of a player's answer sheet. */
  answered?: number;
  /**
   * Outranks the status: when true, picture and hand-in words are those of finished work, even
   * while the server still says Doing.
   */
  allAnswered: boolean;
}

export const panelOf = (
  { status, permissionViewResult }: Pick<AssignmentInfo, 'status' | 'permissionViewResult'>,
  { isPause = false, mayView }: { isPause?: boolean; mayView: boolean },
): number => {
  // Asked before the status, so a resting player gets this panel even if the info says Done.
  // TimeOutDontDo leads to the same panel by its number, which is why `rowsOf` looks at `isPause`
  // again before it shows Attempted.
  if (isPause) return Panel.handIn;
  // Any other status is its own panel number, also one that `Panel` doesn't list: TimeOut comes
  // back unchanged.
  if (status !== Done) return status;
  if (!mayView) return Panel.resultLater;
  // Permission 2 is looked at only after `mayView`; asked earlier, it would hide that the result
  // has to wait.
  return permissionViewResult === 2 ? Panel.noResult : Panel.done;
};

const STATUS_PICTURES: Record<number, ImageKey | undefined> = {
  [ToDo]: 'image_mock_exam',
  [Doing]: 'image_mock_exam',
  [Submit]: 'header_image_list_homework_modal',
  [Done]: 'icon_complate_competition',
  [NotOpen]: 'image_competition',
};

export const pictureOf = ({ info, isPause, allAnswered }: CardContent): ImageKey | undefined => {
  if (allAnswered) return 'icon_complate_competition';
  return isPause ? 'header_image_list_homework_modal' : STATUS_PICTURES[info.status];
};

const { regular, pdf, image, camera, sharefile } = AssignmentContentType;
/**
 * The kinds that show a total while work is under way. It is not the opposite of `isUncounted`: a
 * kind in neither, such as docx, has no total on resume but has one when done.
 */
const COUNTED: number[] = [regular, pdf, image];

type Row = [kind: StatLabelKey, value: number | null | undefined];

/**
 * Seconds in, so 2700 gives 45. The `|| 0` turns NaN into 0, and fractions are kept.
 */
const minutes = (duration: number) => duration / 60 || 0;

/** The figures of a panel; those that the server didn't give are left out. */
export const rowsOf = (panel: number, content: CardContent): Row[] => {
  const { info, assignmentType, isPause, answered } = content;
  const { assignmentContentType: kind, duration, totalQuestion, totalCorrect, accuracy } = info;
  const isFile = kind === sharefile;
  const isUncounted = isFile || kind === camera;
  const total: Row = ['Total', totalQuestion];
  const time: Row = ['Time', duration == null ? null : minutes(duration)];
  // Goes by the list's type, not by the one inside `info`, and is empty for anything but an exam.
  const examTime: Row[] = assignmentType === AssignmentType.exam ? [time] : [];
  // Skipped questions count as wrong: 8 in total with 6 right gives 2.
  const wrong = totalCorrect == null ? null : totalQuestion - totalCorrect;

  // Every panel's rows are built on each call and one entry is picked. Only `noResult` shows the
  // time whatever the type.
  const rows: Record<number, Row[] | undefined> = {
    [Panel.start]: isFile ? [] : [...examTime, total],
    [Panel.resume]: [...(isFile ? [] : examTime), ...(COUNTED.includes(kind) ? [total] : [])],
    [Panel.submitted]: [total],
    [Panel.done]: [
      ...(isFile ? [] : examTime),
      ...(isUncounted
        ? []
        : ([total, ['True', totalCorrect], ['FalseAndSkip', wrong], ['Acur', accuracy]] as Row[])),
    ],
    [Panel.notOpen]: [total, ...examTime],
    [Panel.paused]: [total],
    [Panel.handIn]: [
      total,
      ['Attempted', isPause && info.totalQuestionView != null ? answered : null],
    ],
    [Panel.resultLater]: [total],
    [Panel.noResult]: [time, total],
  };
  // Tests for null and not for falsy values, so a count of 0 keeps its row.
  return rows[panel]?.filter(([, value]) => value != null) ?? [];
};

interface Words {
  text: string;
  /** The palette's own unless said otherwise. */
  color?: string;
}

/**
 * The position is the `assignmentType`, so the order matters: 0 takes the first text, 1 the
 * second, and 2 finds undefined.
 */
const DONE = [AppConst.descriptionSchoolPause, AppConst.descriptionSchoolPause3];
const DOING = [AppConst.descriptionSchoolPause1, AppConst.descriptionSchoolPause4];
const MILD_BLUE = '#2CA3C9';

/** By `assignmentType`: practices and exams have words of their own, other types none. */
export const getTextByStatusAndAssignmentType = (
  status: number,
  assignmentType: number,
  allAnswered: boolean,
): string | undefined => {
  if (status === Done || allAnswered) return DONE[assignmentType];
  if (status === Doing) return DOING[assignmentType];
  // `in` asks whether the type is an index of the array: 0 and 1 pass, 2 does not.
  return status === ToDo && assignmentType in DOING ? AppConst.descriptionSchoolPause2 : undefined;
};

export const wordsOf = (panel: number, { info, allAnswered }: CardContent): Words | undefined => {
  const { status, assignmentType, assignmentContentType } = info;
  const isExam = assignmentType === AssignmentType.exam;
  switch (panel) {
    case Panel.start:
      return { text: AppConst.descriptionSchoolPause2 };
    case Panel.resume:
      return {
        text:
          assignmentContentType === sharefile
            ? AppConst.descriptionSchoolPause6
            : isExam
              ? AppConst.descriptionSchoolPause4
              : AppConst.descriptionSchoolPause1,
        color: COLORS.RED,
      };
    case Panel.done:
      return {
        text: isExam ? AppConst.descriptionSchoolPause3 : AppConst.descriptionSchoolPause,
        color: COLORS.DARK_BLUE,
      };
    case Panel.handIn: {
      // Uses the status and not the panel, as several statuses can end up here. Without a text
      // there are no words at all, so no empty line is coloured.
      const text = getTextByStatusAndAssignmentType(status, assignmentType, allAnswered);
      const isFinished = allAnswered || status === Done;
      return text ? { text, color: isFinished ? COLORS.DARK_BLUE : COLORS.RED } : undefined;
    }
    case Panel.resultLater:
      return { text: AppConst.descriptionSchoolResultTab, color: MILD_BLUE };
    case Panel.noResult:
      return { text: 'Bài tập đã được hoàn thành.', color: MILD_BLUE };
    default:
      return undefined;
  }
};

/** The badge behind a score out of ten. */
export const scoreBadge = (score = 0): ImageKey => {
  // Each band leaves out its lower edge and includes its upper one. Whatever fits no band, such as
  // 0 or 11, falls through to score_3.
  if (score > 9 && score <= 10) return 'score_10';
  if (score > 5 && score <= 9) return 'score_9';
  return score > 3 && score <= 5 ? 'score_5' : 'score_3';
};

/** "7.5", "8": two decimals at most, and no zeros at the end. */
export const scoreText = (score?: number | null): string =>
  score == null ? '' : String(Number(Number(score).toFixed(2)));
