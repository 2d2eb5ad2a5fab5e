/** A mission of the school, as both its lists and the classroom's widgets read it. */
export interface MissionRecord {
  _id: string;
  title: string;
  name?: string;
  subjectName: string;
  subjectCode: string;
  /** Class and subject in one label. */
  classSubjectName?: string;
  /** Unix seconds. */
  startTime?: number;
  endTime: number;
  /** Set once the mission is finished. */
  status: number | boolean;
  /** 1: an exam. */
  typeMission?: number;
  /** 0 to do, 1 doing, 2 handed in, 3 done, 4 not open, 6 out of time */
  statusMission?: number;
  listProblem: {
    problemId: string | number;
    problemHierachy: { problemHierarchyId: string };
    isDone: boolean;
  }[];
  listTest: { isDone: boolean }[];
}

export interface MissionPracticeTask {
  problemId: string | number;
  problemName: string;
  problemHierachy: { problemHierarchyId: string; problemHierarchyName: string };
  /** Percent each run must reach. */
  percentDone: number;
  /** Runs asked for, and runs so far. */
  countDone: number;
  totalDoing: number;
}

export interface MissionTestTask {
  testId: string | number;
  testName: string;
  countDone: number;
  totalDoing: number;
  /** Least score. */
  markDone: number;
  /** From the widest category to the narrowest. */
  testCategory: { testCategoryId: string; testCategoryName: string }[];
}

export interface MissionDetailRecord {
  /** HTML. */
  description: string;
  listProblem: MissionPracticeTask[];
  listTest: MissionTestTask[];
}
