import { notEmpty } from '../request/accept';
import { row, watchRequests } from '../request/worker';
import { contentMediaApi } from './api';
import { contentMedia, resetContentMediaAction } from './slice';

export const contentMediaSaga = watchRequests([
  row(contentMedia, {
    call: contentMediaApi.getContentMedia,
    accept: notEmpty(),
    mode: 'latest',
    // The late reply for a viewer that was left would stand in the next one.
    endedBy: resetContentMediaAction,
  }),
]);
