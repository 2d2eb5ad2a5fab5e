/** One row of the activity history: a practised problem or a taken test. */
export interface ProcessActivity {
  /** Place in the server's order; the last row's value asks for the next page. */
  timeLine: number;
  dataProblem?: {
    problemName: string;
    percentComplete: number;
    totalCorrect: number;
    totalInCorrect: number;
    totalQuestion: number;
  };
  dataTest?: {
    /** Unix seconds. */
    startTime: number;
    testName: string;
    /** Minutes. */
    duration: number;
    totalQuestion: number;
    subjectId: string;
    subjectName: string;
  };
}

/** How far the pupil is in each topic of a subject. */
export interface SubjectChartData {
  data: { name: string; percentComplete: number }[];
  totalQuestion: number;
  /** Per cent. */
  accuracy: number;
  /** Questions a minute. */
  speed: number;
}

export interface MasteryData {
  /** Scores from 0 to 100. */
  data?: { title: string; masteryScore: number }[];
}
