import { enumError } from '@/shared/constants/enums';
import { acceptList } from '../request/accept';
import { row, watchRequests } from '../request/worker';
import * as schoolOnlineApi from './api';
import * as school from './slice';

const theError = (error: Error) => error;

/** Their fields hold one class or assignment at a time: the one asked for last. */
const oneForMany = { mode: 'newest' } as const;

const rows = [
  row(school.classes, {
    call: schoolOnlineApi.getListClassUser,
    accept: acceptList,
    settle: 'none',
  }),
  row(school.homework, { ...oneForMany, call: schoolOnlineApi.getListHomeWork }),
  row(school.info, { ...oneForMany, call: schoolOnlineApi.getInfoAssignment }),
  row(school.result, {
    ...oneForMany,
    call: schoolOnlineApi.getResultDetail,
    // A failed call comes back as its error: the screen gets that, the result on hand stays.
    success: (reply, payload) =>
      reply instanceof Error
        ? school.result.failure(reply, payload)
        : school.result.success(reply, payload),
  }),
  row(school.start, { ...oneForMany, call: schoolOnlineApi.getCreateAssignments }),
  row(school.questionTitles, { call: schoolOnlineApi.getListQuestionAssign }),
  row(school.questionContent, { call: schoolOnlineApi.getContentQuestion }),
  row(
    { action: school.submitToS3HomeWorkAction },
    { call: payload => schoolOnlineApi.submitDataAnswerToS3Api({ ...payload, tries: 3 }) },
  ),
  row(
    { action: school.actionSubmitV2Assignment },
    {
      call: schoolOnlineApi.submitV2Assignment,
      success: ({ status }, { assignId }) =>
        status === enumError.Success
          ? school.actionSubmitV2AssignmentSuccess({ assignId })
          : undefined,
    },
  ),
];

export const watchSchoolAsync = watchRequests(rows.map(row => ({ ...row, rejectWith: theError })));
