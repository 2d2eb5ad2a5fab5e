import type { Dispatch } from '@reduxjs/toolkit';
import { dispatchSync } from './dispatchSync';
import { failureForms, requestActions } from './slice';
import { row } from './worker';

/**
 * Compiled, never run: what the compiler must refuse. Where it no longer does, `tsc` reports the
 * comment above the mistake as unused.
 */
interface Notice {
  title: string;
}
type OfClass = { classId: string };

const actions = requestActions('notices/', failureForms.record);
const notices = actions<OfClass, Notice[]>('get', 'got', 'lost');
/** The slice is told their number only. */
const counted = actions<OfClass, Notice[], number>('count', 'counted', 'uncounted');

declare const getNotices: (args: OfClass) => Promise<Notice[]>;
declare const getNotice: (args: OfClass) => Promise<Notice>;
declare const getNoticesOfSchool: (args: { schoolId: string }) => Promise<Notice[]>;

export const asking = async (dispatch: Dispatch) => {
  const [first] = await dispatchSync(dispatch, notices.action, { classId: 'a' });
  first?.title.trim();
  // @ts-expect-error: the reply has no such field
  first?.text;
  // @ts-expect-error: the reply is a list
  const notice: Notice = await dispatchSync(dispatch, notices.action, { classId: 'a' });
  // @ts-expect-error: a wrong key
  void dispatchSync(dispatch, notices.action, { classID: 'a' });
  // @ts-expect-error: a missing key
  void dispatchSync(dispatch, notices.action, {});
  // @ts-expect-error: a wrong value
  void dispatchSync(dispatch, notices.action, { classId: 7 });
  // @ts-expect-error: whoever waits hears the list
  dispatch(notices.action({ classId: 'a', resolve: (reply: Notice) => reply.title }));
  return notice;
};

export const rows = [
  row(notices, { call: getNotices }),
  // @ts-expect-error: the call replies something else
  row(notices, { call: getNotice }),
  // @ts-expect-error: the call wants what the action doesn't carry
  row(notices, { call: getNoticesOfSchool }),
  row(counted, { call: getNotices, success: reply => counted.success(reply.length) }),
  // @ts-expect-error: the slice would be told the list
  row(counted, { call: getNotices }),
];
