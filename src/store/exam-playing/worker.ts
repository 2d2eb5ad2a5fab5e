import { acceptNamed } from '../players/accept';
import { row, watchRequests } from '../request/worker';
import { examPlayingApi as api } from './api';
import * as exam from './slice';

export const examPlayingSaga = watchRequests([
  row(exam.signedUrl, { call: api.getSignedUrl, accept: acceptNamed, mode: 'latest' }),
  row(exam.uploadAnswer, { call: api.uploadImageAnswer, mode: 'latest' }),
]);
