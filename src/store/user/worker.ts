import { createAction } from '@reduxjs/toolkit';
import type { RequestPayload } from '../request/types';
import { watchRequests } from '../request/worker';
import { type DeviceRecord, userApi } from './api';

export const accountActiveRequest =
  createAction<RequestPayload<{ token: string; body: DeviceRecord }>>('account/activeRequest');
const accountActiveSuccess = createAction<unknown>('account/activeSuccess');
const accountActiveFailure = createAction<Error>('account/activeFailure');

export const watchUserAsync = watchRequests([
  {
    action: accountActiveRequest,
    call: userApi.active,
    success: accountActiveSuccess,
    failure: accountActiveFailure,
    rejectWith: error => error,
  },
]);
