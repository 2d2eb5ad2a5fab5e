import { refusalOf } from '../mock-exam/attempt';

/** What a test's service won't take. The message is its own, for the pupil, or empty. */
export class Refusal extends Error {}

/**
 * The reply to an answer or to "Nộp bài", unless it is a refusal, which may have a good status. A reply
 * that names the next question is none, whatever it says of that.
 */
export const asReceipt = <Reply>(reply: Reply): Reply => {
  const { status, stepid } = (reply ?? {}) as { status?: unknown; stepid?: unknown };
  const reason = refusalOf(reply);
  if (reason || (String(status) === '0' && stepid === undefined)) throw new Refusal(reason);
  return reply;
};
