import { type Id, isSameId } from '@/shared/ids';

export type Choice = { stepId: Id | undefined; index: number };

/** Shows another question of a result: for reducers, on their working copy. */
export const chooseQuestion = <Question extends { stepId?: Id; isActive?: boolean }>(
  state: { questions: Question[]; currentQuestion: Question | null },
  { stepId, index }: Choice,
): Question | undefined => {
  const chosen = state.questions.find(question => isSameId(question.stepId, stepId));
  state.currentQuestion = chosen ?? null;
  state.questions.forEach((question, position) => {
    question.isActive = position === index;
  });
  return chosen;
};
