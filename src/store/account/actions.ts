import { failureForms, requestActions } from '../request/slice';
import type { DeviceRegistration, StudyActivityLog } from './types';

/** No slice keeps what these bring: it goes to whoever waits. */
const actions = requestActions('', failureForms.error);

export const accountActive = actions<{ token?: string; body: DeviceRegistration }>(
  'account/activeRequest',
  'account/activeSuccess',
  'account/activeFailure',
);
export const studyActivities = actions<{ token?: string }, StudyActivityLog | string>(
  'process/fetchStudyActivitiesRequest',
  'process/fetchStudyActivitiesSuccess',
  'process/fetchStudyActivitiesFailure',
);

export const { action: accountActiveRequest } = accountActive;
export const { action: fetchStudyActivitiesRequest } = studyActivities;
