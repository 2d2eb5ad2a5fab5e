import type { PdfAnswerRecord } from '@/store/answers/types';
import type { AssignmentQuestion, AssignmentQuestionItem } from '@/store/school-online/types';

/** Kinds of questions on an answer sheet. The codes aren't those of question pages. */
export const TypeAnswerPDF = {
  MULTIPLE_CHOICE: 0,
  TRUE_FALSE: 1,
  ESSAY: 3,
  INPUT_NUMBER: 5,
} as const;

export const LETTERS = ['A', 'B', 'C', 'D'] as const;

/** Each kind of question fills one or two of them. */
export type SheetAnswer = Pick<PdfAnswerRecord, 'optionId' | 'optionText' | 'imageAnswer'>;

export type AnswerSheetQuestion = AssignmentQuestion &
  SheetAnswer & { isAnswered: boolean; status: 0 | 1 };

/** The questions in their order, those of a shared passage with what they share. */
export const questionsOf = (items: readonly AssignmentQuestionItem[]): AssignmentQuestion[] =>
  items.flatMap(({ dataStandard, dataMaterial }) => {
    const own = dataStandard?.stepId ? [dataStandard] : [];
    if (!dataMaterial) return own;
    const { contentHtml, payload, materialId, urlMedia, codeYoutube, data } = dataMaterial;
    const shared = { contentHtml: contentHtml || payload, materialId, urlMedia, codeYoutube };
    return [...own, ...(data ?? []).map(question => ({ ...shared, ...question }))];
  });

export const withAnswers = (
  questions: readonly AssignmentQuestion[],
  answers: readonly PdfAnswerRecord[],
): AnswerSheetQuestion[] => {
  const given = new Map(answers.map(answer => [String(answer.id), answer]));
  return questions.map(question => {
    const answer = given.get(String(question.stepId));
    if (!answer) return { ...question, isAnswered: false, status: 0 };
    const { optionId, optionText, imageAnswer } = answer;
    return { ...question, optionId, optionText, imageAnswer, isAnswered: true, status: 1 };
  });
};

const isEmpty = (value: unknown) => value === null || value === undefined || value === '';

/** `keepsEmpty`: the older sheets write fields that the server gave empty. */
export const recordOf = (
  question: AssignmentQuestion & SheetAnswer,
  answer: SheetAnswer,
  { assignId, keepsEmpty }: { assignId: string; keepsEmpty: boolean },
): PdfAnswerRecord => {
  const { stepId, stepIndex, optionId, optionText, imageAnswer } = question;
  const record: PdfAnswerRecord = {
    id: stepId,
    optionId,
    optionText,
    imageAnswer,
    ...answer,
    isSkip: false,
    studentDoRight: true,
    configId: assignId,
    stepIndex,
    status: 1,
  };
  // Return in a number's field leaves a line that nobody sees, and the right answer would be marked wrong.
  if (question.typeAnswer === TypeAnswerPDF.INPUT_NUMBER && answer.optionText)
    record.optionText = answer.optionText.map(text => text.replace(/[\r\n]+$/, ''));
  if (keepsEmpty) return record;
  for (const field of ['optionId', 'optionText', 'imageAnswer'] as const) {
    if (isEmpty(record[field])) delete record[field];
  }
  return record;
};

/** The file lists the answers as the sheet asks for them, whenever they were given. */
export const inOrder = (
  questions: readonly AssignmentQuestion[],
  answers: readonly PdfAnswerRecord[],
): PdfAnswerRecord[] => {
  const places = new Map(questions.map(({ stepId }, place) => [String(stepId), place]));
  const placeOf = ({ id }: PdfAnswerRecord) => places.get(String(id)) ?? questions.length;
  return [...answers].sort((one, other) => placeOf(one) - placeOf(other));
};

const TITLES: [kind: number, title: string][] = [
  [TypeAnswerPDF.MULTIPLE_CHOICE, 'Trắc nghiệm'],
  [TypeAnswerPDF.ESSAY, 'Tự luận'],
  [TypeAnswerPDF.INPUT_NUMBER, 'Điền số'],
  [TypeAnswerPDF.TRUE_FALSE, 'Đúng sai'],
];

/** The title that stands before a question: only before the first one of its kind. */
export const titlesOf = (questions: readonly AssignmentQuestion[]): (string | undefined)[] => {
  const titles: (string | undefined)[] = questions.map(() => undefined);
  for (const [kind, title] of TITLES) {
    const first = questions.findIndex(({ typeAnswer }) => typeAnswer === kind);
    if (first >= 0) titles[first] = title;
  }
  return titles;
};

export const letterOf = (optionId: readonly unknown[] | null | undefined): string =>
  optionId?.length ? (LETTERS[Number(optionId[0])] ?? '') : '';
