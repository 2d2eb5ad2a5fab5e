import { enumError } from '@/shared/constants/enums';
import { acceptList } from '../request/accept';
import type { ApiResponse } from '../request/types';
import { type RequestRow, watchRequests } from '../request/worker';
import * as schoolOnlineApi from './api';
import * as school from './slice';
import type { AssignmentResultDetail } from './types';

const theError = (error: Error) => error;

/** Their fields hold one class or assignment at a time: the one asked for last. */
const oneForMany = { mode: 'newest' } as const;

const rows: RequestRow[] = [
  {
    ...school.classes,
    call: schoolOnlineApi.getListClassUser,
    accept: acceptList,
    settle: 'none',
  },
  { ...school.homework, ...oneForMany, call: schoolOnlineApi.getListHomeWork },
  { ...school.info, ...oneForMany, call: schoolOnlineApi.getInfoAssignment },
  {
    ...school.result,
    ...oneForMany,
    call: schoolOnlineApi.getResultDetail,
    // A failed call comes back as its error: the screen gets that, the result on hand stays.
    success: (reply: AssignmentResultDetail | Error, payload) =>
      reply instanceof Error
        ? school.result.failure(reply, payload)
        : school.result.success(reply, payload),
  },
  { ...school.start, ...oneForMany, call: schoolOnlineApi.getCreateAssignments },
  { ...school.questionTitles, call: schoolOnlineApi.getListQuestionAssign },
  { ...school.questionContent, call: schoolOnlineApi.getContentQuestion },
  {
    action: school.submitToS3HomeWorkAction,
    call: payload => schoolOnlineApi.submitDataAnswerToS3Api({ ...payload, tries: 3 }),
  },
  {
    action: school.actionSubmitV2Assignment,
    call: schoolOnlineApi.submitV2Assignment,
    success: ({ status }: ApiResponse, { assignId }) =>
      status === enumError.Success
        ? school.actionSubmitV2AssignmentSuccess({ assignId })
        : undefined,
  },
];

export const watchSchoolAsync = watchRequests(rows.map(row => ({ ...row, rejectWith: theError })));
