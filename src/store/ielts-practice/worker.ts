import { StatusApiT } from '../request/types';
import { row, watchRequests } from '../request/worker';
import { ieltsPracticeApi } from './api';
import { questionTypes, speakingDetail, topics } from './slice';
import type { Answer } from './types';

/** The slice and whoever waits get the content, not its envelope. */
const content = <Args extends object, Data>(call: (args: Args) => Promise<Answer<Data>>) => ({
  call: async (args: Args) => {
    const answer = await call(args);
    if (answer?.status !== StatusApiT.Success) throw new Error('Lấy dữ liệu không thành công');
    return answer.data;
  },
  mode: 'latest' as const,
  rejectWith: (error: Error) => `Error: ${error.message}`,
});

export const newIeltsSaga = watchRequests([
  row(topics, content(ieltsPracticeApi.getTopicListIelts)),
  row(questionTypes, content(ieltsPracticeApi.getQuestionTypesIeltsById)),
  row(speakingDetail, content(ieltsPracticeApi.getDetailPraceticeIeltsSpeakingAI)),
]);
