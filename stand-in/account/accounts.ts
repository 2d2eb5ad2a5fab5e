export interface Account {
  userId: string;
  userName: string;
  password: string;
  displayName: string;
  /** What the account is for, shown by `npm start`. */
  purpose: string;
  role: 'STUDENT' | 'TEACHER';
  codeApp: 'VELMORA' | 'SCHOOL';
  createBySchool: number;
  gradeId?: string;
  phoneNumber: string;
  email: string;
  birthday: string;
  avatar: string;
  provinceId: number | string;
  districtId: number | string;
  schoolId: number | string;
  isGodMode: boolean;
  /** The account's own word in the text message that resets its password. */
  syntaxSMS: string;
}

export const SAMPLE_PASSWORD = 'velmora';

const pupil: Omit<Account, 'userId' | 'userName' | 'displayName' | 'purpose' | 'syntaxSMS'> = {
  password: SAMPLE_PASSWORD,
  role: 'STUDENT',
  codeApp: 'VELMORA',
  createBySchool: 0,
  gradeId: 'C9',
  // Numbers with 010 belong to nobody in Việt Nam.
  phoneNumber: '0100000001',
  email: '',
  birthday: '2011-09-05',
  avatar: '',
  provinceId: 1,
  districtId: 11,
  schoolId: -1,
  isGodMode: false,
};

const school = { codeApp: 'SCHOOL', createBySchool: 12, schoolId: 111 } as const;

export const seedAccounts = (): Account[] => [
  {
    ...pupil,
    userId: '1009',
    userName: 'lop9',
    displayName: 'Minh An',
    email: 'lop9@example.com',
    syntaxSMS: 'AN9',
    purpose: 'Học sinh lớp 9 tự học',
  },
  {
    ...pupil,
    ...school,
    userId: '1209',
    userName: 'truong9',
    displayName: 'Bảo Ngọc',
    phoneNumber: '0100000002',
    email: 'truong9@example.com',
    syntaxSMS: 'NGOC9',
    purpose: 'Học sinh lớp 9 có tài khoản của trường',
  },
  {
    ...pupil,
    ...school,
    createBySchool: 13,
    userId: '1308',
    userName: 'truong8',
    displayName: 'Đức Duy',
    gradeId: 'C8',
    phoneNumber: '0100000007',
    email: 'truong8@example.com',
    syntaxSMS: 'DUY8',
    purpose: 'Học sinh lớp 8 của trường, chưa được xếp lớp',
  },
  {
    ...pupil,
    userId: '1003',
    userName: 'lop3',
    displayName: 'Gia Hân',
    gradeId: 'C3',
    birthday: '2017-03-12',
    email: 'lop3@example.com',
    syntaxSMS: 'HAN3',
    purpose: 'Học sinh lớp 3 tự học',
  },
  {
    ...pupil,
    userId: '1000',
    userName: 'moi',
    displayName: 'Hải Đăng',
    gradeId: undefined,
    phoneNumber: '0100000003',
    email: 'moi@example.com',
    syntaxSMS: 'DANG',
    purpose: 'Học sinh mới, chưa chọn lớp',
  },
  {
    ...pupil,
    ...school,
    userId: '1203',
    userName: 'truong3',
    displayName: 'Khánh Linh',
    gradeId: 'C3',
    birthday: '2017-06-01',
    phoneNumber: '0100000004',
    email: 'truong3@example.com',
    syntaxSMS: 'LINH3',
    purpose: 'Học sinh lớp 3 của trường (ứng dụng từ chối: có ứng dụng Tiểu học riêng)',
  },
  {
    ...pupil,
    userId: '000000000000000000000000',
    userName: 'hotro',
    displayName: 'Quốc Việt',
    phoneNumber: '0100000006',
    email: 'hotro@example.com',
    syntaxSMS: 'VIET',
    purpose: 'Nhân viên hỗ trợ kỹ thuật (mục "Dash Board")',
  },
  {
    ...pupil,
    ...school,
    userId: '1290',
    userName: 'giaovien',
    displayName: 'Cô Thu Hà',
    role: 'TEACHER',
    gradeId: undefined,
    birthday: '1990-11-20',
    phoneNumber: '0100000005',
    email: 'giaovien@example.com',
    syntaxSMS: 'HAGV',
    purpose: 'Giáo viên (ứng dụng từ chối: có ứng dụng giáo viên riêng)',
  },
];

/** For the start-up text and for browser tests. */
export const sampleAccounts = seedAccounts().map(({ userName, password, purpose }) => ({
  userName,
  password,
  purpose,
}));
