import type { AssigmentUserAnswer } from './types';
import type { UserAnswerItem } from './userAnswers';

type Id = string | number;
type Given = { options?: readonly Id[] | null; texts?: readonly (string | null)[] | null };

const UNANSWERED = '7';

const token = ({ options, texts }: Given): string => {
  if (options?.length) return options.join('');
  // By whole characters: half of one would spoil the code.
  if (texts?.length) return Array.from(texts.join(''))[0] ?? '';
  return UNANSWERED;
};

/** Builds the proof of a submission; an empty text when the answers can't be read. */
const build =
  <Answer>(stepOf: (answer: Answer) => Id, read: (answer: Answer) => Given) =>
  (
    identifier: Id,
    questions: readonly { stepId: Id }[],
    answers: readonly Answer[] | null | undefined,
  ): string => {
    try {
      const tokens = questions.map(({ stepId }) => {
        const answer = answers?.find(given => String(stepOf(given)) === String(stepId));
        return answer ? token(read(answer)) : UNANSWERED;
      });
      return `${identifier}.${tokens.join('')}`;
    } catch {
      return '';
    }
  };

export const generateStringQrcode = build<UserAnswerItem>(
  answer => answer.stepId,
  answer => ({ options: answer.dataOptionId, texts: answer.dataOptionText }),
);

export const generateStringQrcodeAssigment = build<
  Pick<AssigmentUserAnswer, 'id' | 'optionId' | 'optionText'>
>(
  answer => answer.id,
  answer => ({ options: answer.optionId, texts: answer.optionText }),
);
