/*
 * Takes the app's reports about school assignments and exam appeals and gives them all the same
 * reply. The handlers never look at what was sent, so the `body` shapes are the only thing that
 * differs between most routes. A trailing question mark in a shape stands beside fields such as
 * `urlS3`.
 */
import { routes } from '../core/routes.ts';

const RECEIVED = { status: 1, message: 'Đã ghi nhận' };

/**
 * Spread into the bodies of start and done, so a field changed here changes both. `as const` keeps
 * each value a literal type such as 'number', where it would otherwise widen to string.
 */
const report = {
  platform: 'string',
  version: 'string',
  assignmentContentType: 'number',
  assignmentType: 'number',
  assignId: 'string',
  assignName: 'string',
} as const;

/** Keeps nothing: what came is in the request log. */
export const trackingRoutes = routes('qel', {
  'POST school/assigment-start': {
    body: { ...report, action: 'string', isBeta: 'boolean' },
    handle: () => RECEIVED,
  },
  'POST school/assigment-done': {
    body: {
      ...report,
      mobileQrcode: 'string',
      mobileAnswer: 'list',
      s3Answer: 'list',
      urlS3: 'string?',
      isBeta: 'boolean?',
    },
    handle: () => RECEIVED,
  },
  'POST school/assigment-request': { body: 'record', handle: () => RECEIVED },
  'POST school/assigment/re-mark-score': {
    body: {
      assignId: 'string',
      assignName: 'string',
      qrcode: 'string',
      totalQuestion: 'number',
      totalCorrect: 'number',
      totalInCorrect: 'number',
      score: 'string',
    },
    handle: () => RECEIVED,
  },
  'POST exam/appeals/add': {
    body: {
      logId: 'id',
      testId: 'id',
      name: 'string?',
      data: 'string',
      userId: 'id',
      userName: 'string',
      isDone: 'boolean',
      timeUpdate: 'number',
      startTime: 'number?',
      endTime: 'number?',
      submitTime: 'number?',
    },
    handle: () => RECEIVED,
  },
});
