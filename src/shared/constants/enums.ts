/** Codes shared with the services, used here or not. Gaps and spellings are theirs. */

export const TestType = { mock_exam: 1, course: 2, practice: 3, ieltsCam: 4, advanced: 5 } as const;

export const InternationalType = { amc: 1, bebras: 2, ielts: 3, qib: 4 } as const;

export const AssignmentType = { practice: 0, exam: 1 } as const;

/** How far a pupil is with a homework. The services give 5 too, for one that is paused. */
export const AssigmentInfoStatus = {
  ToDo: 0,
  Doing: 1,
  /** Handed in, waits for the teacher. */
  Submit: 2,
  Done: 3,
  NotOpen: 4,
  TimeOut: 6,
  TimeOutDontDo: 7,
} as const;

/** What a homework consists of. Codes without a name here are homeworks of questions, as 0 is. */
export const AssignmentContentType = {
  regular: 0,
  pdf: 1,
  image: 2,
  camera: 3,
  docx: 4,
  pdf2: 6,
  docx2025: 11,
  pdf2025: 12,
  sharefile: 14,
} as const;

export const TypeMarking = { auto: 0, students: 1, pulley: 2, onlyView: 3 } as const;

/** When a pupil may see a finished homework's result: at once, after the deadline, never. */
export const TypePermissionViewResult = { view: 0, viewExp: 1, noneView: 2 } as const;

export const themeMode = { DARK_MODE: 'dark', LIGHT_MODE: 'light' } as const;

export const typeCodePush = {
  EXAM_SCHOOL: 'EXAM_SCHOOL',
  IELTS: 'IELTS',
  IELTS_ASSIGNMENT: 'IELTS_ASSIGNMENT',
  AMC: 'AMC',
  BEBRASH: 'BEBRASH',
  TOEFL: 'TOEFL',
  HOMEWORK: 'HOMEWORK',
  MISSION: 'MISSION',
} as const;

/** Where an update over the air stands. */
export const STATUS = {
  upToDate: 0,
  instaled: 1,
  updateIngnored: 2,
  unknownError: 3,
  syncProgress: 4,
  checkForUpdate: 5,
  waitingForUser: 6,
  downloadPackage: 7,
  instalingUpdate: 8,
} as const;

export const enumError = {
  Error: 0,
  Success: 1,
  Field: 2,
  NotAccess: 3,
  NotConfig: 4,
  NoContentLog: 5,
  LimitCheckPoint: 6,
  NoDataQuestion: 7,
  LeaveOut: 8,
  NotDelete: 9,
  EndTimeDoing: 10,
  CheckPointError: 11,
  ErrorSectionNow: 12,
  NotAccessMission: 13,
  NotAccessAssign: 14,
  NotSubmitCheckPoint: 15,
  NoContent: 16,
  UpdateInfoError: 17,
  NoQuestionLog: 18,
  NoFilePDF: 19,
  TeacherNotCheckPoint: 20,
  NotSupport: 21,
  NotCreateByDatabase: 22,
  NotAssignByStudent: 23,
  NotAssignmentConfig: 24,
  NoFileContent: 25,
} as const;

export const enumErrorDes: Record<keyof typeof enumError, string> = {
  Error: 'Lỗi',
  Success: 'Thành công',
  Field: 'Lỗi trường data',
  NotAccess: 'không được truy cập',
  NotConfig: 'không có cấu hình',
  NoContentLog: 'Không có nội dung log - hoặc chưa tạo nội dung',
  LimitCheckPoint: 'Đang chấm điểm',
  NoDataQuestion: 'Không ghi nhận được dữ liệu làm bài',
  LeaveOut: 'Vẫn còn câu hỏi chưa làm',
  NotDelete: 'Xóa không thành công',
  EndTimeDoing: 'Hết thời gian làm bài',
  CheckPointError: 'Chấm điểm lỗi',
  ErrorSectionNow: 'Khác khối',
  NotAccessMission: 'không được truy cập tính năng nhiệm vụ',
  NotAccessAssign: 'không được truy cập tính năng bài tập về nhà',
  NotSubmitCheckPoint: 'Cần làm tối thiểu 3 phút mới có thể nộp bài',
  NoContent: 'Không có nội dung',
  UpdateInfoError: 'Cập nhật thông tin lỗi',
  NoQuestionLog: 'Không sinh được log câu hỏi',
  NoFilePDF: 'Không có file PDF',
  TeacherNotCheckPoint: 'Học sinh đang làm hoặc hệ thống đang chấm điểm',
  NotSupport: 'Không hỗ trợ',
  NotCreateByDatabase: 'không tạo được bản ghi trong database',
  NotAssignByStudent: 'Học sinh không được giao bài tập',
  NotAssignmentConfig: 'Cấu hình bài tập không tồn tại hoăc đã bị xóa',
  NoFileContent: 'Không có file nội dung câu hỏi',
};

export const Statistical = {
  number_of_correct_sentences: 'Số câu đúng',
  number_of_wrong_sentences: 'Sô câu sai',
  total_number_of_sentences: 'Tổng số câu',
  answer_speed: 'Tốc độ trả lời',
  accurency: 'Độ chính xác',
  number_paused: 'Số lần tạm dừng',
} as const;

/** The value of any of the tables above. */
export type CodeOf<Table> = Table[keyof Table];
