import type { MockExamDoneFile, MockExamDoneQuestion } from '@/store/mock-exam/types';
import { asList } from '@/store/request/slice';
import { questionsOf } from '../../../question-page';

/** What the drawer tells of a question. */
export type AnswerSummary = Pick<MockExamDoneQuestion, 'rightAnswer' | 'numberQuestion'> & {
  /** Of the chosen option; none for another kind of answer. */
  letter?: string;
};

/** Options are known by their place. */
const letterOf = (id: unknown): string | undefined =>
  typeof id === 'number' ? 'ABCD'[id] : undefined;

/** In the test's order, the questions of groups among the others. */
export const summariesOf = (data: MockExamDoneFile['data']): AnswerSummary[] =>
  asList(data)
    .flatMap(questionsOf)
    .map(({ rightAnswer, numberQuestion, userOptionId }) => ({
      rightAnswer,
      numberQuestion,
      letter: letterOf(userOptionId?.[0]),
    }));
