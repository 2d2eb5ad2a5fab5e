import { alertErrApi } from '@/shared/alerts';
import { enumError, enumErrorDes } from '@/shared/constants/enums';
import { acceptNamed, acceptTest, refusal } from '../players/accept';
import { row, watchRequests } from '../request/worker';
import { examPlayingApi as api } from './api';
import * as exam from './slice';
import type { ExamQuestionFile, ExamSubmitReply } from './types';

const acceptQuestionFile = (file: ExamQuestionFile | null): void => {
  const isFile = (file?.testId || file?.examId) && Array.isArray(file.data);
  // Nobody may hand in an exam whose questions he never saw.
  const isReadable = isFile && (file.data.length === 0 || exam.questionsOf(file).length > 0);
  if (!isReadable) throw refusal(file, 'Unknow error');
};

/** A refusal is told at once, in the server's words. */
const acceptSubmission = (reply: ExamSubmitReply | null): void => {
  if (reply?.status === enumError.Success) return;
  const isTooEarly = reply?.status === enumError.NotSubmitCheckPoint;
  if (reply?.status !== enumError.Error && !isTooEarly) throw refusal(reply);
  // The services word this one for teachers.
  alertErrApi(undefined, isTooEarly ? enumErrorDes.NotSubmitCheckPoint : reply.msg || 'Unknow');
  throw new Error(exam.REFUSED);
};

/** What was asked for an exam that is closed by now must not show in the next one. */
const untilClosed = { mode: 'latest', endedBy: exam.resetSchoolCoreAction } as const;

export const examPlayingSaga = watchRequests([
  row(exam.testInfo, { call: api.getExamTestInfo, accept: acceptTest, ...untilClosed }),
  row(exam.testStart, { call: api.startExamTest, accept: acceptNamed, mode: 'latest' }),
  row(exam.questionFile, {
    call: api.getExamListQuestion,
    accept: acceptQuestionFile,
    ...untilClosed,
  }),
  row(exam.answerFile, { call: api.getAnswerPremade, accept: acceptNamed, ...untilClosed }),
  row(exam.signedUrl, { call: api.getSignedUrl, accept: acceptNamed, mode: 'latest' }),
  row(exam.uploadAnswer, { call: api.uploadImageAnswer, mode: 'latest' }),
  // Writes are put in order below, and each caller hears of his own.
  row(exam.sending, { call: api.putSendAnswerS3 }),
  row(exam.submission, { call: api.examTestDoneEncrypt, accept: acceptSubmission, mode: 'latest' }),
]);
