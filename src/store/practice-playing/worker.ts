import { Status } from '@/shared/constants/playerEnums';
import { acceptFilled, refusal } from '../players/accept';
import { acceptQuestion } from '../players/question';
import { type RequestRow, watchRequests } from '../request/worker';
import { practicePlayingApi as api } from './api';
import * as practice from './slice';
import type { AnswerResult, PracticeAnswerBody } from './types';

const acceptIf =
  <Reply>(isSuccess: (reply: Reply) => boolean) =>
  (reply: Reply): void => {
    acceptFilled(reply);
    if (!isSuccess(reply)) throw refusal(reply);
  };

type Answer = { body: PracticeAnswerBody };

/** The counters tell a skip by what was asked. */
const answered = {
  success: (reply: AnswerResult, request: Answer & { token: string }) =>
    practice.answer.success({ ...reply, isSkip: request.body.isSkip }, request),
  failure: practice.answer.failure,
  mode: 'debounced',
} as const;

/** Whoever waits gets the error itself. */
const withError = { rejectWith: (error: Error) => error };

/** Their late failures would clear the question of the next practice. */
const untilClosed = { endedBy: practice.resetPracticePlaying };

const rows: RequestRow[] = [
  { ...practice.practiceInfo, call: api.getPracticeInfo },
  {
    ...practice.start,
    call: api.startPractice,
    accept: acceptIf<{ stepIdNow?: unknown }>(({ stepIdNow }) => Boolean(stepIdNow)),
    ...untilClosed,
  },
  {
    ...practice.questionDetail,
    call: api.getPracticeDetail,
    accept: acceptQuestion('listStep'),
    mode: 'debouncedLatest',
    ...untilClosed,
  },
  { ...practice.testViewer, call: api.getQuestionTestViewer, mode: 'debounced' },
  {
    ...practice.noAnswer,
    call: api.getNoAnswerDetail,
    accept: acceptIf<AnswerResult>(({ status }) => status === Status.Doing),
  },
  { action: practice.answer.action, call: api.sendAnswer, ...answered },
  { action: practice.testViewerAnswer.action, call: api.sendAnswerTestViewer, ...answered },
  {
    ...practice.studentAnswer,
    call: api.studentSendAnswer,
    // 1 accepts the mark; 2 does too, and the practice has ended with it.
    accept: acceptIf<AnswerResult>(
      ({ status }) => status === Status.Doing || status === Status.Finish,
    ),
  },
  { ...practice.pause, call: api.pausePractice, settle: 'none' },
  { ...practice.flashCard, call: api.getFlashCardDetail, settle: 'none' },
  { ...practice.bookMark, call: api.updateBookMark, ...withError },
  { ...practice.s3Report, call: api.getS3ReportQuestion, ...withError },
  // Every completed upload; the report form reads its status.
  { ...practice.imageS3, call: api.putImageS3, accept: () => {}, ...withError },
  { ...practice.warningReport, call: api.postWarningReport, ...withError },
  { ...practice.detailFlashcard, call: api.getDetailFlashcard, ...withError },
  {
    ...practice.preSigned,
    call: api.getSignedUrl,
    accept: acceptIf<{ status?: number }>(({ status }) => status === 1),
    // The press that waits for an address must end, also when the pupil records anew.
    mode: 'newest',
  },
];

export const practicePlayingSaga = watchRequests(
  rows.map(row => ({ mode: 'latest', accept: acceptFilled, ...row })),
);
