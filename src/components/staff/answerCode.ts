import { decryptAnswers } from '@/store/answers/answerCipher';
import type { AssignmentResultDetail } from '@/store/school-online/types';

export interface AnswerCode {
  pupil: string;
  assignId: string;
  /** One character a question: a chosen option, "7" for none, else the first letter of a text. */
  answers: string[];
}

/** Reads the code that a pupil's phone shows after handing homework in. */
export const readAnswerCode = (scanned: string): AnswerCode => {
  const text = scanned.includes('.') ? scanned : decryptAnswers(scanned);
  const [pupil = '', assignId = '', ...rest] = text.split('.');
  // Codes of homework name the assignment twice. A typed "." may be an answer too.
  if (rest.length > 1 && rest[0] === assignId) rest.shift();
  return { pupil, assignId, answers: Array.from(rest.join('.')) };
};

const LETTERS = 'ABCDEFGH';
export const getAnswerName = (option: string | number): string => {
  const place = '01234567'.indexOf(String(option));
  return String(option).length === 1 && place >= 0 ? (LETTERS[place] ?? 'TL') : 'TL';
};

type Questions = NonNullable<AssignmentResultDetail['data']>['data'];

/** The pupil's answers in the form of an answer file, a record for each question. */
export const rebuildAnswers = ({ assignId, answers }: AnswerCode, groups: Questions) =>
  (groups ?? [])
    .flatMap(({ typeData, dataStandard, dataMaterial }) =>
      typeData === 0 ? [dataStandard] : (dataMaterial?.data ?? []),
    )
    .map((question, place) => ({
      configId: assignId,
      id: question?.stepId,
      isSkip: false,
      optionId: [answers[place] ?? null],
      optionText: [],
      reasonImage: null,
      reasonText: null,
      studentDoRight: null,
    }));
