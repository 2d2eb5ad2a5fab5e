import { trustedNow } from '@/shared/trustedNow';
import type { MockExamTest } from '@/store/mock-exam/types';

const [TO_COME, SOON, OPEN, BEGUN, MARKING, DONE, OVER] = [0, 1, 2, 3, 4, 5, 6];

const two = (value: number) => String(value).padStart(2, '0');

const partOfDay = (hour: number) => {
  if (hour < 12) return 'sáng';
  return hour === 12 ? 'trưa' : 'chiều';
};

const startNotice = ({ name, timeStart }: MockExamTest) => {
  const start = new Date(timeStart * 1000);
  const hour = start.getHours();
  const time = `${two(hour)}:${two(start.getMinutes())} ${partOfDay(hour)}`;
  const date = `${two(start.getDate())}/${two(start.getMonth() + 1)}`;
  return `Hi em! Chuẩn ${time} ngày ${date}  sẽ bắt đầu thi môn ${name ?? ''}: đề xịn sát nhất với cấu trúc đề của Bộ. Em đặt lịch vào thi đúng giờ để được nhận nhiều giải thưởng hấp dẫn nhé!!!`;
};

const minutesTo = (time: number) => Math.max(0, Math.floor((time - trustedNow() / 1000) / 60));

/** What a tap on a test leads to: its card, the notice that it is over, or a word. */
type Step = { opens: 'test' | 'ended' } | { says: string };

export const openTestByStatus = (test: MockExamTest): Step | undefined => {
  if (test.timeEnd * 1000 <= trustedNow()) return { opens: 'ended' };
  switch (test.status) {
    case TO_COME:
      return { says: startNotice(test) };
    case SOON:
      return {
        says: `Thời gian bắt đầu làm bài kiểm tra còn ${minutesTo(test.timeStart)} phút`,
      };
    case OPEN:
    case BEGUN:
    case DONE:
      return { opens: 'test' };
    case MARKING:
      return { says: 'Bài thi đang được chấm điểm' };
    case OVER:
      return { opens: 'ended' };
    default:
      return undefined;
  }
};

/** It has begun since the server told of it: only the server knows what it is now. */
export const isOutdated = ({ status, timeStart }: MockExamTest): boolean =>
  (status === TO_COME || status === SOON) && timeStart * 1000 <= trustedNow();

type Clock = { text: string; color?: 'green' | 'red'; until?: number };

const ENDED = 'Đã kết thúc ';

/** What stands beside a test at a time in Unix seconds. */
export const clockOf = (test: MockExamTest, now: number): Clock | undefined => {
  const { status, timeStart, timeEnd } = test;
  const ending: Clock = { text: 'Kết thúc sau :', color: 'green', until: timeEnd };
  if (status === OVER) return { text: ENDED.trim() };
  if (now > timeEnd) return { text: ENDED };
  if (now > timeStart || status === SOON) return ending;
  if (status === TO_COME) return { text: 'Bắt đầu sau :', color: 'red', until: timeStart };
  return status === OPEN ? { text: ENDED } : undefined;
};

/** Per cent of its window that have gone by. */
export const elapsed = ({ timeStart, timeEnd }: MockExamTest, now: number): number => {
  if (timeEnd < now) return 100;
  return timeStart > now ? 0 : ((now - timeStart) / (timeEnd - timeStart)) * 100;
};
