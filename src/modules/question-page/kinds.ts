import { tryReadClaims } from '@/shared/account/claims';
import { TypeMarking } from '@/shared/constants/enums';
import { TypeAnswer } from '@/shared/constants/playerEnums';

type Kind = number | string | null | undefined;

/** Servers send a code as number or text; an absent one is no kind (`Number(null)` would be 0). */
const codeOf = (kind: Kind) => (kind === null || kind === '' ? Number.NaN : Number(kind));

/** The school's answer kinds. */
export const isK12 = (typeAnswer: Kind): boolean => codeOf(typeAnswer) <= TypeAnswer.NoAnswer;

export const isKids = (typeAnswer: Kind): boolean =>
  codeOf(typeAnswer) === TypeAnswer.OneText || codeOf(typeAnswer) === TypeAnswer.ManyText;

export const isNumBrook = isKids;

/** The exam can be read, but not answered. */
export const isViewOnly = (typeMarking: Kind): boolean =>
  codeOf(typeMarking) === TypeMarking.onlyView;

const FORMULA_SUBJECTS = ['TOAN', 'LY', 'LI', 'HOA', 'NUMBROOK'];

export const isSubjectMathJax = (subjectId: string | undefined): boolean =>
  FORMULA_SUBJECTS.some(code => String(subjectId ?? '').includes(code));

/** Whether a pupil is in grade 5 or below. */
export const isKidsByGradde = (accessToken: string): boolean => {
  const claims = tryReadClaims(accessToken) as { gradeId?: string; GradeId?: string } | null;
  const grade = String(claims?.gradeId || claims?.GradeId || '').replace(/c/gi, '');
  return grade !== '' && Number(grade) <= 5;
};
