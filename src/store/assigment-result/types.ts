import type { ContentType } from '../assigment-playing/types';
import type { HomeworkEntry } from '../players/homeworkQuestions';
import type { ResultQuestion } from '../test-result/types';

export interface AssigmentResultQuestion extends ResultQuestion {
  assigmentContenType?: ContentType;
}

export interface AssigmentDetail {
  data: HomeworkEntry<AssigmentResultQuestion>[];
  assignmentContentType: ContentType;
  name: string;
  totalCorrect: number;
  totalIncorrect: number;
  totalSkip?: number;
  /** Per cent. */
  accuracy: number;
  /** Out of 10. */
  totalScore?: number | null;
}
