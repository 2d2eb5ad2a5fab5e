import { API_BRANH } from '@/shared/settings';
import type { PdfAnswerRecord } from '../answers/types';
import { type OfSender, timed } from '../http/endpoints';
import type { AssignmentDoneRecord } from '../tracking/types';
import type { RemarkScoreRecord } from './types';

type DoneRecord = Omit<AssignmentDoneRecord, 'mobileAnswer' | 's3Answer' | 'urlS3' | 'isBeta'> & {
  mobileAnswer: unknown[];
  s3Answer: PdfAnswerRecord[];
};

/** What the device and the answer file hold, sent before a homework is handed in. */
export const submitAnswerToQEL = timed<OfSender & DoneRecord>({
  method: 'POST',
  url: () => `${API_BRANH}school/assigment-done`,
});

export const remarkScoreToQEL = timed<OfSender & RemarkScoreRecord>({
  method: 'POST',
  url: () => `${API_BRANH}school/assigment/re-mark-score`,
});
