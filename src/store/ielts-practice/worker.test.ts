import { describeRequests } from '../testing/requests';
import { questionTypes, speakingDetail, topics } from './slice';

const list = [{ id: 'a', info: {} }];
const rejected = 'Error: Lấy dữ liệu không thành công';

describeRequests('IELTS practice', {
  topics: {
    action: topics.action,
    reply: { status: 1, data: list },
    keeps: ({ newIeltsReducer: { listTopics, loading } }) => [listTopics, loading],
    success: [list, false],
    failure: [[], false],
    resolved: list,
    rejected,
    latest: true,
  },
  'question types': {
    action: questionTypes.action,
    reply: { status: 1, data: list },
    keeps: state => state.newIeltsReducer.listQuestionsType,
    success: list,
    failure: [],
    resolved: list,
    rejected,
    latest: true,
  },
  'a speaking practice': {
    action: speakingDetail.action,
    reply: { status: 1, data: { part1: {} } },
    keeps: state => state.newIeltsReducer.detailPraceticeIeltsSpeakingAI,
    success: { part1: {} },
    failure: null,
    resolved: { part1: {} },
    rejected,
    latest: true,
  },
});
