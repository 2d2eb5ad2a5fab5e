import { acceptList, notEmpty } from '../request/accept';
import { row, watchRequests } from '../request/worker';
import * as api from './api';
import { bookContents, bookGroups, recentPractice } from './slice';

const rows = [
  row(recentPractice, { call: api.getRecentPracticeAPI, accept: notEmpty(), settle: 'none' }),
  row(bookGroups, {
    call: api.getPracticeBookgroupAPI,
    accept: acceptList,
    rejectWith: error => error,
  }),
  row(bookContents, {
    call: api.getBookContentsAPI,
    accept: reply => {
      acceptList(reply);
      notEmpty()(reply);
    },
    settle: 'none',
    endedBy: bookGroups.action,
  }),
];

export const selfStudyPracticeChapterSaga = watchRequests(
  rows.map(row => ({ ...row, mode: 'latest' })),
);
