import { parseHtml } from '@/shared/widgets/html/parse';
import type { ResultQuestion } from '@/store/school-online/types';
import { TypeAnswerPDF } from '../sheet';

/**
 * A typed answer for native texts: without its paragraphs, its character references read. All other
 * tags are the pupil's own "a < b", and stay.
 */
export const plainText = (html?: string | null): string =>
  parseHtml((html ?? '').replace(/<\/?p>/g, '').replace(/</g, '&lt;'))
    .filter(node => typeof node === 'string')
    .join('');

export type AnswerLine = { text: string; isRight: boolean };

const LETTERS = 'ABCDE';
const VALUES: Record<string, string> = { true: 'Đúng', false: 'Sai', '': '--------' };

const { MULTIPLE_CHOICE, TRUE_FALSE } = TypeAnswerPDF;

const textLines = (question: ResultQuestion, texts: readonly string[]): AnswerLine[] => {
  const { typeAnswer, answerFreeText, rightAnswer } = question;
  if (typeAnswer !== MULTIPLE_CHOICE && typeAnswer !== TRUE_FALSE) {
    const text = texts.map(plainText).join('');
    return text ? [{ text, isRight: rightAnswer }] : [];
  }
  if (texts.length === 1) {
    const letter = LETTERS[Number(texts[0] || Number.NaN)];
    return letter ? [{ text: letter, isRight: rightAnswer }] : [];
  }
  return texts.map((text, place) => ({
    text: `${LETTERS[place] ?? ''}: ${VALUES[text ?? ''] ?? ''}`,
    isRight: text === answerFreeText?.[place],
  }));
};

/** What the pupil put on the sheet, line by line; nothing for an open question. */
export const answerLines = (question: ResultQuestion): AnswerLine[] => {
  const { userOptionId, userOptionText, rightAnswer } = question;
  const chosen = userOptionId?.length ? LETTERS[Number(userOptionId[0])] : undefined;
  return [
    ...(chosen ? [{ text: chosen, isRight: rightAnswer }] : []),
    ...textLines(question, userOptionText ?? []),
  ];
};
