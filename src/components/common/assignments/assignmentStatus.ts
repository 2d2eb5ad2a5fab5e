/*
 * Turns a numeric status into its label and its colour, both read from one table, so that a status
 * added there serves the two functions at once.
 */
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { COLORS } from '@/shared/theme/colors';

const { ToDo, Doing, Submit, Done, NotOpen, TimeOut, TimeOutDontDo } = AssigmentInfoStatus;
const PAUSED = 5;
const YELLOW = '#F2BC1A';

/** Without a colour: the palette's soft text. */
const STATUSES: Record<number, { text: string; color?: string } | undefined> = {
  [ToDo]: { text: 'Chưa làm', color: COLORS.FLAME },
  [Doing]: { text: 'Đang làm', color: '#57b64a' },
  [Submit]: { text: 'Đã gửi bài', color: YELLOW },
  [Done]: { text: 'Đã làm xong', color: COLORS.DARK_BLUE },
  [NotOpen]: { text: 'Chưa mở', color: '#535cdb' },
  [PAUSED]: { text: 'Tạm dừng', color: YELLOW },
  [TimeOut]: { text: 'Hết thời gian', color: '#66ace4' },
  [TimeOutDontDo]: { text: 'Hết hạn' },
};

export const getAssigmentStatus = (status: number): string => STATUSES[status]?.text ?? '';

/**
 * A status outside the table gets yellow, beside an empty label. TimeOutDontDo is in the table
 * without a colour, so undefined comes back and the caller has to fall back by itself.
 */
export const assigmentStatusColor = (status: number): string | undefined =>
  (STATUSES[status] ?? { color: YELLOW }).color;
