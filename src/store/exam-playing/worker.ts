import { acceptNamed } from '../players/accept';
import { watchRequests } from '../request/worker';
import { examPlayingApi as api } from './api';
import * as exam from './slice';

export const examPlayingSaga = watchRequests([
  { ...exam.signedUrl, call: api.getSignedUrl, accept: acceptNamed, mode: 'latest' },
  { ...exam.uploadAnswer, call: api.uploadImageAnswer, mode: 'latest' },
]);
