import { AssignmentContentType } from '@/shared/constants/enums';

/** Where the two kinds of PDF homework differ. */
export const FORMS = {
  pdf2025: {
    contentType: AssignmentContentType.pdf2025,
    keepsEmptyFields: false,
    handsInByWorker: false,
    /** After handing in, the pupil is told so; the older one just goes back. */
    tellsHandedIn: true,
    /** Which callbacks of the pause panel hand in. */
    finishers: ['gotoDetail', 'gotoDetailPDF', 'gotoDetailPmg', 'gotoDetailPDF2025'],
  },
  pdf: {
    contentType: AssignmentContentType.pdf,
    keepsEmptyFields: true,
    handsInByWorker: true,
    tellsHandedIn: false,
    finishers: ['gotoDetail', 'gotoDetailPDF', 'gotoDetailPmg'],
  },
} as const;

export type Form = (typeof FORMS)[keyof typeof FORMS];
