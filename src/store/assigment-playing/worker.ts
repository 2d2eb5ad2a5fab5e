import { acceptFilled, acceptNamed, refusal } from '../players/accept';
import type { ApiResponse } from '../request/types';
import { row, watchRequests } from '../request/worker';
import { assigmentPlayingApi as api } from './api';
import * as homework from './slice';
import type { AssigmentDoing } from './types';

const acceptDoing = (reply: ApiResponse<AssigmentDoing> | null): void => {
  if (!Array.isArray(reply?.data?.data)) throw refusal(reply, 'Unknow error');
};

/** What was asked for a homework that is closed by now must not show in the next one. */
const untilClosed = { mode: 'latest', endedBy: homework.resetHomeWorkAction } as const;

export const assigmentPlayingSaga = watchRequests([
  row(homework.info, { call: api.getAssigmentInfo, accept: acceptNamed, mode: 'latest' }),
  row(homework.start, { call: api.startAssigment, accept: acceptNamed, mode: 'latest' }),
  row(homework.doing, { call: api.getQuestionAssigments, accept: acceptDoing, ...untilClosed }),
  row(homework.answerFile, { call: api.getAnswerPremade, accept: acceptNamed, mode: 'latest' }),
  row(homework.sending, { call: api.puSendAnswerS3, accept: acceptFilled, mode: 'latest' }),
  // Whether it was handed in is for the player to judge: the reply says it in its `status`.
  row(homework.done, { call: api.putSubmitAssimentDone, accept: acceptFilled, mode: 'latest' }),
]);
