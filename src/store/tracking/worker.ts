import { delay } from '@/shared/time';
import { row, watchRequests } from '../request/worker';
import { trackSnowPlow } from './collector';
import type { EventDelivery } from './examEvents';
import { snowPlow } from './slice';

const PAUSE = 1_000;

const deliver = (delivery: EventDelivery) =>
  trackSnowPlow(delivery).catch(async () => {
    await delay(PAUSE);
    return trackSnowPlow(delivery);
  });

export const snowPlowSaga = watchRequests([row(snowPlow, { call: deliver })]);
