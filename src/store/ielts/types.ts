/** A package of mock tests. */
export interface IeltsGroup {
  id: string;
  name: string;
  totalIELTS: number;
}

/** 0 to do, 1 doing, 2 completed, 3 redo, 4 checkpoint, 5 not yet start */
type IeltsStatus = number;

export interface IeltsTest {
  ieltsId: string;
  name: string;
  totalQuestion: number;
  /** Minutes. */
  duration: number;
  status: IeltsStatus;
}

export interface IeltsSection {
  ieltsId: string;
  /** 1 listening, 2 reading, 3 writing */
  type: number;
  status: IeltsStatus;
  /** Minutes. */
  duration: number;
  totalOptionQuestion: number;
}

/** A mock test is taken section by section. */
export interface IeltsSections {
  sectionListening?: IeltsSection | null;
  sectionReading?: IeltsSection | null;
  sectionWriting?: IeltsSection | null;
}

export interface IeltsTests extends IeltsSections {
  data: IeltsTest[];
}

export interface IeltsConfig extends IeltsSections {
  ieltsId: string;
  name: string;
}

/** A practice or a mock test that the pupil's school gave. */
export interface IeltsAssignment {
  _id: string;
  /** 0 a mock test, 1 a practice */
  typeMission: number;
  /** Unix seconds. */
  startTime: number;
  endTime: number;
  info: {
    configId: string;
    groupId: string;
    name: string;
    typePractice?: number;
    /** 0 new, 1 in progress, 2 completed */
    status: number;
    totalCorrect?: number;
    totalQuestion?: number;
    sections?: { totalCorrect: number; totalQuestion: number }[];
  };
}
