import { type AnswerKeeper, NoLookError } from '@/store/answers/answerKeeper';
import type { StoredAnswer } from '@/store/answers/merge';
import type { AskMissing } from './useMissing';

/**
 * Before work is handed in whose answers the server takes from their file. Resolves with whether to do
 * so; rejects when an answer isn't in the file.
 */
export const settleAnswers = async <Answer extends StoredAnswer>(
  keeper: AnswerKeeper<Answer>,
  askMissing: AskMissing,
): Promise<boolean> => {
  try {
    await keeper.settle();
    return true;
  } catch (error) {
    if (!(error instanceof NoLookError)) throw error;
  }
  const lookAgain = () =>
    keeper.settle().then(
      () => true,
      () => false,
    );
  if (!(await askMissing('look', lookAgain))) return false;
  await keeper.settle({ withoutLook: true });
  return true;
};
