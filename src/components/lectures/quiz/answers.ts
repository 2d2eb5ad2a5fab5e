import { splitFrame } from '@/shared/messages/codec';
import type { LectureQuizAnswer } from '@/store/digital-classroom/types';

/** What the page to answer reports: a choice, or that the pupil wants to hand in. */
export const readQuizFrame = (
  frame: string,
): { index: string; stepId: string } | 'submit' | undefined => {
  const [key, first = '', stepId] = splitFrame(frame, 3);
  if (key === 'ModalOpen') return first === 'true' ? 'submit' : undefined;
  return key === 'questionValue' && stepId ? { index: first, stepId } : undefined;
};

/** One answer a question, in the order in which they were first answered. */
export const keepAnswer = (
  answers: readonly LectureQuizAnswer[],
  { index, stepId }: { index: string; stepId: string },
): LectureQuizAnswer[] => {
  const answer: LectureQuizAnswer = {
    stepId,
    dataOptionId: [index],
    dataOptionText: [],
    dataOptionImage: [],
    studentDoRight: true,
  };
  return answers.some(held => held.stepId === stepId)
    ? answers.map(held => (held.stepId === stepId ? answer : held))
    : [...answers, answer];
};
