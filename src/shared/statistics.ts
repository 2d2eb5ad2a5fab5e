import type { ImageSourcePropType } from 'react-native';
import { ReportKind, type ResultTotalKind } from '@/shared/constants/appConst';
import { type ImageKey, images } from '@/shared/images';
import { formatSecond } from './time';

type Row = { label: string; color: string; icon: ImageKey };

const ROWS = {
  Total: { label: 'Tổng số câu', color: '#FFD044', icon: 'totalQuestion' },
  TotalPass: { label: 'Số câu đã đạt', color: '#90EA59', icon: 'r_correct' },
  True: { label: 'Số câu đúng', color: '#90EA59', icon: 'r_correct' },
  False: { label: 'Số câu sai', color: '#DB3546', icon: 'r_false' },
  Acur: { label: 'Độ chính xác (%)', color: '#FF6213', icon: 'r_accuracy' },
  Speed: { label: 'Tốc độ trả lời (câu/phút)', color: '#9B51E0', icon: 'r_speed' },
  Pause: { label: 'Số lần tạm dừng', color: '#2B4182', icon: 'icon_number_of_pause' },
  Skip: { label: 'Số lần bỏ qua', color: '#7E96EC', icon: 'icon_number_of_skip' },
  Attempted: { label: 'Số câu đã trả lời', color: '#74B186', icon: 'icon_number_of_rep' },
  ResiveLaster: { label: 'Số lần sửa lại', color: '#d9534f', icon: 'icon_edit_exa' },
  UnAttempted: { label: 'Số câu chưa làm', color: '#f0ad4e', icon: 'Icon_non_see' },
  Time: { label: 'Thời gian quy định (phút)', color: '#e07b5d', icon: 'icon_Time_exa' },
  TimeDoing: { label: 'Thời gian làm bài (phút)', color: '#e07b5d', icon: 'icon_Time_exa' },
  Point: { label: 'Điểm số', color: '#FF6213', icon: 'icon_point' },
  FalseAndSkip: { label: 'Số câu sai và bỏ qua', color: '#DB3546', icon: 'r_false' },
} satisfies Record<string, Row>;

export type StatLabelKey = keyof typeof ROWS;

const OTHER: Row = { label: '', color: '#d9534f', icon: 'Icon_non_see' };
const rowOf = (key: string): Row => (ROWS as Record<string, Row>)[key] ?? OTHER;

export const getLabel = (key: string): string => rowOf(key).label;
export const getTextColor = (key: string): string => rowOf(key).color;
export const getIconModal = (key: string): ImageSourcePropType => images[rowOf(key).icon];

const REPORT_ICONS: Record<ReportKind, ImageSourcePropType> = {
  Exactly: images.r_accuracy,
  TimeP: images.r_time,
  Speed: require('@/asserts/icon/report3.png'),
  NumTrue: images.r_correct,
  NumFalse: images.r_false,
  Skip: require('@/asserts/icon/ic_skip.png'),
  percent_completed: require('@/asserts/icon/icon_percent_completed.png'),
};

export const getIconReport = (kind: string): ImageSourcePropType | undefined =>
  REPORT_ICONS[kind as ReportKind];

export type StatisticsRecord = {
  /** Per cent. */
  accuracy?: number | null;
  /** Questions a second. */
  speed?: number | null;
  /** Seconds. */
  timePractice?: number | null;
  inCorrectAnswer?: number | null;
  correctAnswer?: number | null;
  totalSkip?: number | null;
};

const perMinute = (speed?: number | null) => Math.ceil((speed || 0) * 60);

export const convertSpeed = (speed?: number | null): string => String(perMinute(speed));

const QUESTIONS = 'Câu';
const UNITS: { [Kind in ReportKind]?: string } = {
  Exactly: '%',
  Speed: 'Câu/phút',
  TimeP: 'Phút',
  NumFalse: QUESTIONS,
  NumTrue: QUESTIONS,
  Skip: QUESTIONS,
};

export const getTitleProcess = (kind: string): string | undefined => UNITS[kind as ReportKind];

export const getNumberProcess = (
  kind: string,
  statistics: StatisticsRecord,
): string | undefined => {
  const withUnit = (value: number) => `${value} ${getTitleProcess(kind)}`;
  switch (kind) {
    case ReportKind.exactly:
      return withUnit(Math.trunc(statistics.accuracy || 0));
    case ReportKind.speed:
      return withUnit(perMinute(statistics.speed));
    case ReportKind.timeP:
      return formatSecond(statistics.timePractice);
    case ReportKind.numFalse:
      return withUnit(statistics.inCorrectAnswer || 0);
    case ReportKind.numTrue:
      return withUnit(statistics.correctAnswer || 0);
    case ReportKind.skip:
      return withUnit(statistics.totalSkip || 0);
    default:
      return undefined;
  }
};

const RESULT_COLORS: Record<ResultTotalKind, string> = {
  TOTALQUESTION: '#FDC214',
  TOTALCORECT: '#0DA037',
  TOTALINCORECT: '#DB3546',
  TOTALEXACLLY: '#FF6213',
  TOTALSPEED: '#7E96EC',
  TOTALTIME: '#56CCF2',
};

export const getResultColor = (kind: string): string =>
  RESULT_COLORS[kind as ResultTotalKind] ?? '#000';
