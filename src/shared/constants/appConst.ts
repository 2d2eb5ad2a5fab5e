import { MEETING_SERVICE, SCHOOL_REGISTER_FORM } from '@/shared/settings';
import type { CodeOf } from './enums';

/** How the services name a subject. Two names may share a code. */
export const SubjectCode = {
  mathID: 'TOAN',
  mathThcs: 'TOANTHCS2',
  mathThID: 'TOANTHCS',
  mathPX: 'PELRIX',
  mathVao10ID: 'TOANVAO10',
  numBrookID: 'NUMBROOK',
  mathThpt: 'TOANTHPT',
  phyID: 'VATLY',
  phyTHCSID: 'VATLITHCS',
  phyThID: 'VATLITHCS',
  chemID: 'HOAHOC',
  chemThID: 'HOAHOCTHCS',
  bioID: 'SINH',
  literID: 'NGUVAN',
  literIDTHCS: 'NGUVANTHCS',
  hisID: 'LICHSU',
  kHXHTHCS: 'KHXHTHCS',
  hisTHID: 'LICHSUTHCS',
  geoID: 'DIALY',
  geoTHID: 'DIALITHCS',
  engID: 'TIENGANH',
  engID2: 'ANH',
  engTHPTID: 'ANHTHPT',
  engTHPT2: 'ANHTHPT2',
  engTHPT3: 'TIENGANHTHPT3',
  engGRM: 'ANHGENERAL',
  engTHCS: 'ANHTHCS',
  gdcdID: 'GDCD',
  gdcdTHID: 'GDCDTHCS',
  tinhocID: 'TINHOC',
} as const;

/** Statistic rows of practice reports. */
export const ReportKind = {
  exactly: 'Exactly',
  speed: 'Speed',
  timeP: 'TimeP',
  numFalse: 'NumFalse',
  numTrue: 'NumTrue',
  skip: 'Skip',
  percent_completed: 'percent_completed',
} as const;
export type ReportKind = CodeOf<typeof ReportKind>;

/** Total rows of a result summary. */
export const ResultTotalKind = {
  totalQuestion: 'TOTALQUESTION',
  totalCorect: 'TOTALCORECT',
  totalIncorect: 'TOTALINCORECT',
  totalExaclly: 'TOTALEXACLLY',
  totalSpeed: 'TOTALSPEED',
  totalTime: 'TOTALTIME',
} as const;
export type ResultTotalKind = CodeOf<typeof ResultTotalKind>;

/** Shown exactly so, blanks at the end included. Those that no screen shows are public all the same. */
const texts = {
  description: 'Đã hết thời gian làm bài. Hãy bấm kết thúc để xem kết quả.',
  description1: 'Bạn cần hoàn thành 2/3 thời gian.',
  text_description_noncomplate: 'Hãy bình tĩnh, cẩn thận và làm bài một cách thông minh bạn nhé!',
  description_noncompetition:
    'Bài thi vẫn chưa được hoàn thành. Bạn hãy tiếp tục hoàn thành nó nhé.',
  text_description_complate:
    'Bài thi đã hoàn thành. Dù kết quả ra sao bạn cũng đã cố gắng hết sức rồi!',
  txtLabelNote5: 'Thời gian làm bài đã hết',
  txtLabelNote7: 'Bài thi vẫn chưa được nộp, bạn có chắc muốn thoát khỏi bài thi không? ',
  txtLabelNote9: 'Bạn có chắc chắn muốn nộp? ',
  descriptionPracticeModal: 'Bạn hãy cố gắng hoàn thành bài luyện tập để đạt được kiến thức',
  descriptionPracticeModal1: 'Bài luyện đã kết thúc',
  descriptionPracticeModal2: 'Bài luyện chưa được hoàn thành !',
  descriptionSchoolPause: 'Bài tự luyện đã được hoàn thành.',
  descriptionSchoolPause1:
    'Bài tự luyện vẫn chưa được hoàn thành. Bạn hãy cố gắng hoàn thành bài tự luyện nhé.',
  descriptionSchoolPause2:
    'Phải luôn luôn học tập chừng nào còn một điều chưa biết. Chúng ta cùng bắt tay vào làm bài tập nào',
  descriptionSchoolPause3: 'Bài kiểm tra đã được hoàn thành.',
  descriptionSchoolPause4:
    'Bài kiểm tra vẫn chưa được hoàn thành. Bạn hãy cố gắng hoàn thành bài kiểm tra nhé.',
  descriptionSchoolPause6:
    'Bài tập vẫn chưa được hoàn thành. Bạn hãy cố gắng hoàn thành bài tập nhé.',
  descriptionSchoolResultTab: 'Bạn chỉ có thể xem lại sau khi hết hạn nộp bài',
} as const;

export const AppConst = {
  ...SubjectCode,
  ...ReportKind,
  ...ResultTotalKind,
  ...texts,
  urlRegisterSchoolOnline: SCHOOL_REGISTER_FORM,
  urlWeb: MEETING_SERVICE,
} as const;
