import { trustedNow } from '@/shared/trustedNow';
import { ExamStatus, ExamStatusE } from '@/store/school-exam/status';

/** Times in Unix seconds. */
interface Timed {
  timeStart: number;
  timeEnd: number;
  /** Of a test. */
  status?: number;
  /** This device holds a submitted attempt of the test. */
  isDone?: boolean;
}

interface ExamStepInfo {
  /** -1 where a time is missing. */
  status: (typeof ExamStatusE)[keyof typeof ExamStatusE] | -1;
  title: string;
  /** Stand around the countdown. */
  prefixTitle?: string;
  suffixTitle: string;
  textColor?: string;
}

const COMPLETED: (number | undefined)[] = [ExamStatus.CheckPoint, ExamStatus.Finish];

/** Whether a test may be started is the server's business. */
export const getExamStepInfo = ({ timeStart, timeEnd, status, isDone }: Timed): ExamStepInfo => {
  const now = Math.floor(trustedNow() / 1000);
  if (now < timeStart) {
    return {
      status: ExamStatusE.notYet,
      title: 'Chưa bắt đầu',
      prefixTitle: 'Còn',
      suffixTitle: 'sẽ bắt đầu',
      textColor: '#ffc107',
    };
  }
  if (timeStart <= now && now <= timeEnd) {
    return {
      status: ExamStatusE.doing,
      title: 'Đang diễn ra',
      prefixTitle: 'Còn',
      suffixTitle: 'sẽ kết thúc',
      textColor: isDone || COMPLETED.includes(status) ? 'purple' : '#28a745',
    };
  }
  if (now > timeEnd) {
    return {
      status: ExamStatusE.finish,
      title: 'Đã kết thúc',
      suffixTitle: '',
      textColor: '#a4a4a4',
    };
  }
  return { status: -1, title: 'Unknow', suffixTitle: '' };
};

const UNITS = [
  [86_400, 'ngày'],
  [3_600, 'giờ'],
  [60, 'phút'],
  [1, 'giây'],
] as const;

/** Time left until an instant, without the units of which there are none. */
export const countDown = (time: number): string => {
  let rest = Math.floor(time - trustedNow() / 1000);
  if (!(rest > 0)) return '00:00';
  const words: string[] = [];
  for (const [size, unit] of UNITS) {
    const count = Math.floor(rest / size);
    rest %= size;
    if (count > 0) words.push(`${count} ${unit}`);
  }
  return words.join(' ');
};
