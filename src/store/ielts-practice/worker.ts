import { StatusApiT } from '../request/types';
import { type RequestRow, watchRequests } from '../request/worker';
import { ieltsPracticeApi } from './api';
import { questionTypes, speakingDetail, topics } from './slice';
import type { Answer } from './types';

/** The slice and whoever waits get the content, not its envelope. */
const content = <Payload extends object>(
  call: (payload: Payload) => Promise<Answer>,
): Pick<RequestRow, 'call' | 'mode' | 'rejectWith'> => ({
  call: async payload => {
    const answer = await call(payload);
    if (answer?.status !== StatusApiT.Success) throw new Error('Lấy dữ liệu không thành công');
    return answer.data;
  },
  mode: 'latest',
  rejectWith: error => `Error: ${error.message}`,
});

export const newIeltsSaga = watchRequests([
  { ...topics, ...content(ieltsPracticeApi.getTopicListIelts) },
  { ...questionTypes, ...content(ieltsPracticeApi.getQuestionTypesIeltsById) },
  { ...speakingDetail, ...content(ieltsPracticeApi.getDetailPraceticeIeltsSpeakingAI) },
]);
