import { Status } from '@/shared/constants/playerEnums';
import { refusalOf } from '../mock-exam/attempt';
import { acceptFilled, refusal } from '../players/accept';
import { acceptQuestion } from '../players/question';
import { row, watchRequests } from '../request/worker';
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

const rows = [
  row(practice.practiceInfo, {
    call: api.getPracticeInfo,
    // With the status of a practice that was never begun, it would have the player begin anew.
    accept: acceptIf<object>(reply => !refusalOf(reply)),
  }),
  row(practice.start, {
    call: api.startPractice,
    accept: acceptIf<{ stepIdNow?: unknown }>(({ stepIdNow }) => Boolean(stepIdNow)),
    ...untilClosed,
  }),
  row(practice.questionDetail, {
    call: api.getPracticeDetail,
    accept: acceptQuestion('listStep'),
    mode: 'debouncedLatest',
    ...untilClosed,
  }),
  row(practice.testViewer, { call: api.getQuestionTestViewer, mode: 'debounced' }),
  row(practice.noAnswer, {
    call: api.getNoAnswerDetail,
    accept: acceptIf<AnswerResult>(({ status }) => status === Status.Doing),
  }),
  row({ action: practice.answer.action }, { call: api.sendAnswer, ...answered }),
  row(
    { action: practice.testViewerAnswer.action },
    { call: api.sendAnswerTestViewer, ...answered },
  ),
  row(practice.studentAnswer, {
    call: api.studentSendAnswer,
    // 1 accepts the mark; 2 does too, and the practice has ended with it.
    accept: acceptIf<AnswerResult>(
      ({ status }) => status === Status.Doing || status === Status.Finish,
    ),
  }),
  row(practice.pause, { call: api.pausePractice, settle: 'none' }),
  row(practice.flashCard, { call: api.getFlashCardDetail, settle: 'none' }),
  row(practice.bookMark, { call: api.updateBookMark, ...withError }),
  row(practice.s3Report, { call: api.getS3ReportQuestion, ...withError }),
  // Every completed upload; the report form reads its status.
  row(practice.imageS3, { call: api.putImageS3, accept: () => {}, ...withError }),
  row(practice.warningReport, { call: api.postWarningReport, ...withError }),
  row(practice.detailFlashcard, { call: api.getDetailFlashcard, ...withError }),
  row(practice.preSigned, {
    call: api.getSignedUrl,
    accept: acceptIf<{ status?: number }>(({ status }) => status === 1),
    // The press that waits for an address must end, also when the pupil records anew.
    mode: 'newest',
  }),
];

export const practicePlayingSaga = watchRequests(
  rows.map(row => ({ mode: 'latest', accept: acceptFilled, ...row })),
);
