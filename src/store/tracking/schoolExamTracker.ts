import type { Dispatch } from '@reduxjs/toolkit';
import { getDeviceId, platformName } from '@/platform/device-info';
import { readClaims } from '@/shared/account/claims';
import { EXAM_COLLECTORS } from '@/shared/settings';
import { currentToken } from '../http/token';
import type { ExamAction, SchoolExamEvent } from './examEvents';
import { trackSnowPlowRequest } from './slice';

const SCHEMA = 'iglu:com.snowplowanalytics.snowplow/payload_data/jsonschema/1-0-4';

const readPupil = () => readClaims(currentToken());

/** Drops an event that can't be built: an exam must never suffer from being watched. */
const quietly = async (work: () => Promise<void>): Promise<void> => {
  try {
    await work();
  } catch {
    // Nobody misses it.
  }
};

/**
 * Tells the collectors what a pupil does in a school exam. Nobody waits for it:
 *
 *     void schoolExamTracker.trackWithProperties('SchoolExam', { action: 'DONE', testId }, dispatch);
 */
export const schoolExamTracker = {
  trackWithProperties: (
    category: 'SchoolExam',
    properties: ExamAction,
    dispatch: Dispatch,
  ): Promise<void> =>
    quietly(async () => {
      const { userId, userName } = readPupil();
      const details = {
        ...properties,
        localDevice: await getDeviceId(),
        userDevice: `app${platformName}`,
        userId,
        userName,
        timeLocal: Math.floor(Date.now() / 1000),
      };
      const event: SchoolExamEvent = {
        e: 'se',
        se_ca: category,
        browserName: platformName,
        se_ac: properties.action,
        se_pr: JSON.stringify(details),
        eid: schoolExamTracker.generateEventId(),
        tv: 'js-3.24.2',
        tna: 'sp',
        aid: `${platformName}-velmora`,
        p: 'mob',
        cx: userId,
      };
      await schoolExamTracker.sendEventsToSnowplow(dispatch, [event]);
    }),

  sendEventsToSnowplow: (dispatch: Dispatch, events: SchoolExamEvent[]): Promise<void> =>
    quietly(async () => {
      const { userId } = readPupil();
      if (EXAM_COLLECTORS.length === 0) return;
      dispatch(trackSnowPlowRequest({ token: userId, body: { schema: SCHEMA, data: events } }));
    }),

  /** A random UUID. It names an event and guards nothing. */
  generateEventId: (): string =>
    'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, place => {
      const digit = Math.floor(Math.random() * 16);
      return (place === 'x' ? digit : 8 + (digit & 3)).toString(16);
    }),
};
