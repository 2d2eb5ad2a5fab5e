type Id = string | number;

/** What a pupil does in a school exam. */
export type ExamAction =
  | { action: 'VIEW' | 'START' | 'CONTINUES' | 'OUTSCREEN' | 'DONE'; testId?: Id }
  | {
      action: 'ANSWER';
      testId?: Id;
      questionId?: Id;
      /** Counts from 1. */
      questionIndex: number;
      /** Unix seconds with their fraction. */
      timeNow: number;
      /** Several are joined by ",". Absent where the answer has no options. */
      optionId?: string;
    }
  | {
      action: 'KHONG_NOP_DUOC_BAI';
      testId?: Id;
      localTime: Date;
      /** Why it wasn't handed in. */
      message: string;
      /** What was to be handed in, as JSON text. */
      data: string;
    };

/** One event in the fields of the collectors' protocol. */
export interface SchoolExamEvent {
  e: 'se';
  se_ca: string;
  browserName: string;
  se_ac: string;
  /** The event's properties as JSON text. */
  se_pr: string;
  eid: string;
  tv: string;
  tna: string;
  aid: string;
  p: string;
  cx: string;
}

export interface EventDelivery {
  /** The pupil's id: the access token itself never goes to a collector. */
  token: string;
  body: { schema: string; data: SchoolExamEvent[] };
}
