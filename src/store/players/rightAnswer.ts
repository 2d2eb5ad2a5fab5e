import { TypeAnswer } from '@/shared/constants/playerEnums';

/** Right, wrong, unanswered (null) or not marked at all (undefined). */
export const getRightAnswerStatus = (
  rightAnswer: unknown,
  typeAnswer?: number,
  userOptionText?: readonly unknown[] | null,
): boolean | null | undefined => {
  const flag = String(rightAnswer);
  if (flag === 'true') return true;
  if (flag !== 'false') return undefined;
  const isUnanswered =
    typeAnswer === TypeAnswer.ManyOption &&
    Array.isArray(userOptionText) &&
    userOptionText.every(text => text === '');
  return isUnanswered ? null : false;
};
