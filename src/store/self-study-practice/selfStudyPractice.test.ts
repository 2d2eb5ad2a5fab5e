import { describeEndpoints } from '../testing/endpoints';
import { describeRequests } from '../testing/requests';
import { withStandIn } from '../testing/standIn';
import * as practiceApi from './api';
import { bookContents, bookGroups, getBookContentsRequest, recentPractice } from './slice';

const world = withStandIn();
const list = [{ id: 'a' }];
const offline = 'Network request failed';
const chapters = 'selfStudyPracticeChapterReducer';

describeEndpoints('chapters', practiceApi, world, {
  getRecentPracticeAPI: {
    sends: 'GET main/api/practice/recent/TOAN',
    given: [{ subjectId: 'TOAN' }],
  },
  getPracticeBookgroupAPI: {
    sends: 'GET main/api/practice/bookgroup/TOAN',
    given: [{ subjectId: 'TOAN' }],
  },
  getBookContentsAPI: {
    sends: 'GET main/api/problemHierachy/C9/TOAN?bookgroup=',
    given: [{ gradeId: 'C9', subjectId: 'TOAN' }],
  },
});

describeRequests('chapters', {
  'the practice left last': {
    action: recentPractice.action,
    reply: { problemId: 'a' },
    keeps: state => state[chapters].recentPractice,
    success: { problemId: 'a' },
    failure: {},
    tells: 'nobody',
    latest: true,
  },
  textbooks: {
    action: bookGroups.action,
    reply: list,
    keeps: state => state[chapters].books,
    success: list,
    failure: [],
    rejected: new Error(offline),
    latest: true,
  },
  'chapters of a book': {
    action: getBookContentsRequest,
    reply: list,
    keeps: state => [state[chapters].bookContents, state[chapters].isLoading],
    success: [list, false],
    failure: [[], false],
    tells: 'nobody',
    latest: true,
  },
  'no chapters': {
    action: bookContents.action,
    reply: [],
    keeps: state => [state[chapters].bookContents, state[chapters].isLoading],
    success: [[], false],
    failure: [[], false],
    tells: 'nobody',
  },
});
