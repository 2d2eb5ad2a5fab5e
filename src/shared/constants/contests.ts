import type { ImageKey } from '../images';
import { type CodeOf, InternationalType } from './enums';

export interface ContestTest {
  url: string;
  level: number;
}

export interface ContestTopic {
  name: string;
  url: string;
  /** Minutes. */
  duration: number;
}

export interface InternationalExamCard {
  id: number;
  title: string;
  dateRegister: string | null;
  dateTest: string;
  round1: string | null;
  round2: string | null;
  round3?: string | null;
  icon: ImageKey;
  bgColor: string;
  internationalType: CodeOf<typeof InternationalType>;
  description: string;
  titleSecond: string | null;
  /** What to practise for it; missing where nothing fits the pupil. */
  data?: ContestTopic[];
}

const testAddress = (id: string) => `/tests/problem/info/${id}`;

/** Tests on the main services; a deployment puts its own ids here. */
const topicTest = (position: number) => testAddress(`5f9a0000000000000000a${100 + position}`);
const areaTest = (index: number, level: number) =>
  testAddress(`5f9a0000000000000000b${index}${level}0`);

export const problemsAMC: ContestTopic[] = [
  'Tính giá trị biểu thức, giá trị của biến',
  'Hình học',
  'Các bài toán logic',
  'Các bài toán đếm',
  'Xác suất và thống kê',
  'Các bài toán có lời văn',
].map((name, position) => ({ name, url: topicTest(position), duration: 45 }));

const area = (name: string, index: number, levels: number[]) => ({
  name,
  index,
  listTest: levels.map((level): ContestTest => ({ url: areaTest(index, level), level })),
});

const MIDDLE_LEVELS = [1, 2, 3, 4];
const OUTER_LEVELS = [0, 5];

export const knowledge = [
  area('Vận dụng', 0, [2]),
  area('Thông tin', 1, MIDDLE_LEVELS),
  area('Cấu trúc', 2, MIDDLE_LEVELS),
  area('Câu đố', 3, MIDDLE_LEVELS),
  area('Thuật toán', 7, MIDDLE_LEVELS),
  area('Mức độ 1', 4, OUTER_LEVELS),
  area('Mức độ 2', 5, OUTER_LEVELS),
  area('Mức độ 3', 6, OUTER_LEVELS),
];

const MORE = 'Tham khảo thêm thông tin chi tiết tại đây: ';
const AMC_ORGANISER = process.env.EXPO_PUBLIC_AMC_ORGANISER ?? 'https://amc.example/';
const BEBRAS_ORGANISER = process.env.EXPO_PUBLIC_BEBRAS_ORGANISER ?? 'https://bebras.example/';

export const dataInternation: [amc: InternationalExamCard, bebras: InternationalExamCard] = [
  {
    id: 1,
    title: 'Kỳ thi Toán học Hoa Kỳ (American Mathematics Competitions – AMC)',
    dateRegister: 'Đăng ký : 21/08/2021 - 20/12/2021',
    dateTest: 'Ngày thi : CN - 15/11/2020',
    round1: null,
    round2: null,
    round3: null,
    icon: 'logo_amc',
    bgColor: '#2B87D8',
    internationalType: InternationalType.amc,
    description: `Kỳ thi Toán học Hoa Kỳ (AMC) do Hiệp hội Toán học Hoa Kỳ tổ chức từ năm 1950, gồm ba cấp độ: AMC 8 cho học sinh đến lớp 8, AMC 10 cho học sinh đến lớp 10 và AMC 12 cho học sinh đến lớp 12. Kỳ thi khuyến khích niềm yêu thích môn Toán và rèn luyện tư duy giải quyết vấn đề, mỗi năm thu hút hàng trăm nghìn học sinh trên thế giới tham gia. ${MORE}${AMC_ORGANISER}`,
    titleSecond: 'Kỳ thi Toán học Hoa Kỳ',
    data: problemsAMC,
  },
  {
    id: 2,
    title: 'Kỳ thi Thách thức tư duy thuật toán Bebras (Bebras Computational Thinking Challenge)',
    dateRegister: null,
    dateTest: 'Hạn chót đăng ký : 11/11/2020',
    round1: 'Thi thử: 25/09, 30/10 và 25/12/2022.',
    round2: 'Thi chính thức Vòng 1: \n  Tuần 1: 21/11 - 27/11/2022 \n  Tuần 2: 28/11 - 04/12/2022',
    icon: 'image_tastExamUI',
    bgColor: '#FAC021',
    internationalType: InternationalType.bebras,
    description: `Bebras là thử thách quốc tế giúp học sinh mọi lứa tuổi làm quen với tin học và tư duy thuật toán qua những câu đố vui, không cần biết lập trình. Thử thách được tổ chức lần đầu tại Litva năm 2004; riêng năm 2018 đã có hàng triệu học sinh từ hàng chục quốc gia tham gia. ${MORE}${BEBRAS_ORGANISER}`,
    titleSecond: null,
    data: [],
  },
];
