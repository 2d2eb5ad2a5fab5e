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
  /** Command word of this account in a password-reset message. */
  syntaxSMS?: string;
}

export interface ProfileFields {
  Birthday?: string;
  DisplayName?: string;
  DistrictId?: string;
  ProvinceId?: string;
  PhoneNumber?: string;
  Email?: string;
  SchoolId?: string;
}

export interface LogoReply {
  status?: unknown;
  url?: string;
}

export interface SubjectOfGrade {
  subjectId: string;
  GradeId: string;
}

/** The progress screens read its rows. */
export type AccountActivity = unknown;
