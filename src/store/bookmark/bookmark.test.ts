import { describeEndpoints } from '../testing/endpoints';
import { describeRequests } from '../testing/requests';
import { withStandIn } from '../testing/standIn';
import * as bookmarkApi from './api';
import { getListBookmark } from './slice';

const world = withStandIn();
const maths = { subjectId: 'TOAN' };
const marked = {
  isBookmark: true,
  numberQuestion: 2,
  problemId: 'TOAN-C9-1-1',
  subjectId: 'TOAN',
  subjectName: 'Toán',
  testId: '',
};
const list = [{ id: 'a' }];
const nobody = 'nobody';

describeEndpoints('bookmarkApi', bookmarkApi, world, {
  getListSbBmark: { sends: 'GET main/api/bookmark/subject' },
  getListproblemHierachies: {
    sends: 'GET main/api/bookmark/subject/TOAN/0',
    given: [{ ...maths, pageIndex: 0 }],
    reply: { datas: [{ knowledgeId: 'TOAN-C9-1', totalQuestion: 4 }, {}] },
  },
  getListproblemHierachiesSub: {
    sends: 'GET main/api/bookmark/problemHierachy/listProblem/problemHierachyId',
  },
  getListDoubts: {
    sends: 'GET main/api/bookmark/knowledge/TOAN-C9-1/0',
    given: ['', 'TOAN-C9-1', 0],
    reply: { totalQuestion: 4 },
  },
  bookMarkQuestion: {
    sends: 'POST main/api/bookmark/question',
    given: ['', true, 2, 'TOAN-C9-1-1', 'TOAN', 'Toán'],
    body: marked,
  },
});

describeRequests('bookmarks', {
  bookmarks: {
    action: getListBookmark,
    payload: { subjectId: 'TOAN', pageIndex: 0 },
    reply: { datas: list },
    keeps: ({ bookmark: { listProblemBookmark, isLoading, isEndLoadmore } }) => [
      listProblemBookmark,
      isLoading,
      isEndLoadmore,
    ],
    success: [list, false, false],
    failure: [[], false, true],
    tells: nobody,
  },
});
