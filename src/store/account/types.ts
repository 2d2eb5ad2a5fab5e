/** What the account service answers to a sign-in, a refresh or a profile change. */
export interface TokenReply {
  /** 200 when the sign-in succeeded. */
  status?: number;
  access_token?: string;
  refresh_token?: string;
  message?: string;
}

export interface FoundAccount {
  userName: string;
  displayName?: string;
  /** Sometimes without its scheme. */
  avatar?: string | null;
  /** Command word of this account in a password-reset message. */
  syntaxSMS?: string;
}

export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
  confirmPassword: string;
}

/** -1 for none. Tokens may carry the ids as texts. */
export type PlaceId = string | number;

export interface ProfileFields {
  Birthday?: string;
  DisplayName?: string;
  DistrictId?: PlaceId;
  ProvinceId?: PlaceId;
  PhoneNumber?: string;
  Email?: string;
  SchoolId?: PlaceId;
}

export interface Province {
  cityId: number;
  cityName: string;
}

export interface District {
  districtId: number;
  districtName: string;
}

export interface School {
  schoolId: number;
  schoolName: string;
}

export interface LogoReply {
  status?: unknown;
  url?: string;
}

export interface SubjectOfGrade {
  subjectId: string;
  GradeId: string;
}

/** What the account service keeps of a device that signed in. */
export interface DeviceRegistration {
  deviceType: string;
  deviceId: string;
  deviceVersion: '';
  appVersion: string;
  deviceToken: string | null;
}

/** A school class of the pupil. */
export interface StudentClass {
  classId: string;
  className: string;
  gradeId: string;
}

/** One day of study. */
interface StudyDay {
  /** "DD/MM/YYYY" */
  dateTime: string;
  totalDurationDoing: number;
  totalQuestion: number;
  totalSkip: number;
  totalCorrects: number;
  totalIncorrects: number;
}

export interface StudyActivityLog {
  scoreLogs: StudyDay[];
}
