/** What homework asks: the answer sheet of the sample PDF, or questions shown one by one. */
import { stepsOf } from '../practice/questions.ts';
import { sheetOf } from './answerSheets.ts';
import { type Assignment, Content } from './catalogue.ts';
import { inGroups, mixedQuestions } from './questionPages.ts';

export interface Question {
  stepId: string;
  stepIndex: number;
  /** 0 one option; on answer sheets also 1 right or wrong, 5 a number, 3 an essay. */
  typeAnswer: number;
  /** The right option's id, or the right texts; an essay has none. */
  answerOptionId?: number;
  answerFreeText?: string[];
  maxScore: number;
  question?: string;
  explain?: string;
  options?: { idOption: number; name: string }[];
  /** Any of the right texts will do. */
  hasOneText?: boolean;
  /** HTML that several questions share. */
  passage?: string;
}

const SHEETS: number[] = [Content.pdf, Content.pdf2025];
export const hasSheet = ({ content }: Assignment) => SHEETS.includes(content);
export const hasQuestions = ({ content }: Assignment) =>
  content !== Content.camera && content !== Content.sharefile;

export function questionsOf(assignment: Assignment): Question[] {
  const { assignId, content } = assignment;
  if (!hasQuestions(assignment)) return [];
  if (hasSheet(assignment)) {
    return sheetOf(assignment).questions.map((question, index) => ({
      ...question,
      stepId: `${assignId}.${index + 1}`,
      stepIndex: index,
    }));
  }
  if (assignment.mixed) return mixedQuestions(assignId);
  return stepsOf(assignId, assignment.name).map((step, index) => {
    // Pages of this kind of content answer with an option's position, all others with its id.
    const first = content === Content.docx2025 ? 0 : 1;
    return {
      stepId: step.stepId,
      stepIndex: index,
      typeAnswer: 0,
      answerOptionId: step.right + first,
      maxScore: 2,
      question: `<p>${step.content}</p>`,
      explain: `<p>${step.explain}</p>`,
      options: step.options.map((name, place) => ({ idOption: place + first, name })),
    };
  });
}

/** As players get them: without what would give the answers away. */
export const askedQuestions = (assignment: Assignment) => {
  const questions = questionsOf(assignment);
  return inGroups(
    questions.map(
      ({ answerOptionId, answerFreeText, hasOneText, explain, ...question }, index) => ({
        ...question,
        stepNextId: questions[index + 1]?.stepId,
        numberQuestion: index + 1,
        subjectId: assignment.schoolClass.subjectCode,
        status: 0,
      }),
    ),
  );
};
