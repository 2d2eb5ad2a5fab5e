import { acceptList, notEmpty } from '../request/accept';
import { type RequestRow, watchRequests } from '../request/worker';
import * as api from './api';
import { bookContents, bookGroups, recentPractice } from './slice';

const rows: RequestRow[] = [
  { ...recentPractice, call: api.getRecentPracticeAPI, accept: notEmpty(), settle: 'none' },
  {
    ...bookGroups,
    call: api.getPracticeBookgroupAPI,
    accept: acceptList,
    rejectWith: error => error,
  },
  {
    ...bookContents,
    call: api.getBookContentsAPI,
    accept: reply => {
      acceptList(reply);
      notEmpty()(reply);
    },
    settle: 'none',
    endedBy: bookGroups.action,
  },
];

export const selfStudyPracticeChapterSaga = watchRequests(
  rows.map(row => ({ ...row, mode: 'latest' })),
);
