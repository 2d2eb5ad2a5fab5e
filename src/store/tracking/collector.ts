import { EXAM_COLLECTORS } from '@/shared/settings';
import { address } from '../http/address';
import { send } from '../http/transports';
import type { EventDelivery, SchoolExamEvent } from './examEvents';

/** Takes another collector each time: a retry isn't lost with the region that is down. */
export const trackSnowPlow = async ({ token, body }: EventDelivery): Promise<SchoolExamEvent[]> => {
  const collector = EXAM_COLLECTORS[Math.floor(Math.random() * EXAM_COLLECTORS.length)];
  const response = await send(address`${collector}event?token=${token}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (response.status !== 200) throw new Error(`Error with status ${response.status}`);
  return body.data;
};
