import { createAction } from '@reduxjs/toolkit';
import type { AnswerDocument } from '../answers/merge';
import type { OfSender } from '../http/endpoints';
import {
  asList,
  failureForms,
  requestAction,
  requestActions,
  requestReducer,
} from '../request/slice';
import type { ApiResponse } from '../request/types';
import type {
  AssignmentInfo,
  AssignmentItem,
  AssignmentResultDetail,
  SchoolClass,
  StartedAssignment,
} from './types';

const NAME = 'schoolOnlineSlice/';
const actions = requestActions(NAME, failureForms.record);

interface OfAssignment {
  token?: string;
  assignId: string;
}

export const classes = actions<{ token?: string; indexPage?: number }, SchoolClass[]>(
  'fetchListClassOfUserAction',
  'fetchListClassOfUserSuccess',
  'fetchListClassOfUserFaild',
);
export const homework = actions<
  { token?: string; classId: string; status?: null; indexPage?: number },
  ApiResponse<AssignmentItem[]>
>('fetchListHomeWorkAction', 'fetchListHomeWorkSuccess', 'fetchListHomeWorkFalid');
export const info = actions<OfAssignment, ApiResponse<AssignmentInfo>>(
  'fetchInfoAssignmentAction',
  'fetchInfoAssignmentSuccess',
  'fetchInfoAssignmentFaild',
);
/** A failed call is a reply too: its error. */
export const result = actions<OfAssignment, AssignmentResultDetail | Error, AssignmentResultDetail>(
  'fetchResultDetailAction',
  'fetchResultDetailSuccess',
  'fetchResultDetailFaild',
);
export const start = actions<OfAssignment, ApiResponse<StartedAssignment>>(
  'fetchCreateAssignmentAction',
  'fetchCreateAssignmentSuccess',
  'fetchCreateAssignmentFaild',
);
export const questionTitles = actions<OfAssignment, object>(
  'fetchListTitleQuestionAction',
  'fetchListTitleQuestionSuccess',
  'fetchListTitleQuestionFaild',
);
export const questionContent = actions<OfAssignment & { stepId: string }, object>(
  'fetchContentQuesstionAction',
  'fetchContentQuesstionSuccess',
  'fetchContentQuesstionFaild',
);

export const { action: fetchListClassOfUserAction } = classes;
export const { action: fetchListHomeWorkAction } = homework;
export const { action: fetchInfoAssignmentAction } = info;
export const { action: fetchResultDetailAction } = result;
export const { action: fetchCreateAssignmentAction } = start;
export const actionSubmitV2Assignment = requestAction<OfSender & OfAssignment, ApiResponse>(
  `${NAME}actionSubmitV2Assignment`,
);
export const actionSubmitV2AssignmentSuccess = createAction<{ assignId: string }>(
  `${NAME}actionSubmitV2AssignmentSuccess`,
);

// Nothing here dispatches these: they belong to the store's public interface.
export const { action: fetchListTitleQuestionAction } = questionTitles;
export const { action: fetchContentQuesstionAction } = questionContent;
export const submitToS3HomeWorkAction = requestAction<
  { preSignedUrl: string; dataAnswer: AnswerDocument },
  Response
>(`${NAME}submitToS3HomeWorkAction`);

interface Homework {
  currentQuestion: number;
  data: unknown[];
}
export const updateDataListHomeWork = createAction<Homework>(`${NAME}updateDataListHomeWork`);

/**
 * Replies as they came, each with the id it was asked for: one slot serves all assignments. No
 * screen reads this slice: it belongs to the store's public shape.
 */
interface SchoolOnlineState {
  listClassUser: SchoolClass[];
  listHomeWork: Partial<ApiResponse<AssignmentItem[]>> & { classId?: string };
  infoAssignments: Partial<ApiResponse<AssignmentInfo>> & { assignId?: string };
  createAssignments: Partial<ApiResponse<StartedAssignment>>;
  resultDetail: (AssignmentResultDetail & { assignId?: string }) | null;
  listTitleQs: object;
  listContentQs: object;
  listDataHomeWorld: Homework;
  error: Error | null;
  isLoading: boolean;
}

const initialState: SchoolOnlineState = {
  listClassUser: [],
  listHomeWork: {},
  infoAssignments: {},
  createAssignments: {},
  resultDetail: null,
  listTitleQs: {},
  listContentQs: {},
  listDataHomeWorld: { currentQuestion: 1, data: [] },
  error: null,
  isLoading: false,
};

const keepError = ({ error }: { error: Error }) => ({ error });

export const schoolOnlineReducer = requestReducer(initialState, (on, builder) => {
  on(classes, {
    busy: 'isLoading',
    success: reply => ({ listClassUser: asList(reply) }),
    failure: ({ error }) => ({ listClassUser: [], error }),
  });
  on(homework, {
    busy: 'isLoading',
    success: (reply, _, { classId }) => ({
      listHomeWork: { ...reply, data: asList(reply.data), classId },
    }),
    failure: ({ error }) => ({ listHomeWork: {}, error }),
  });
  on(info, {
    busy: 'isLoading',
    success: (reply, _, { assignId }) => ({ infoAssignments: { ...reply, assignId } }),
    failure: keepError,
  });
  on(result, {
    busy: 'isLoading',
    success: (reply, _, { assignId }) => ({ resultDetail: { ...reply, assignId } }),
    failure: keepError,
  });
  on(start, {
    busy: 'isLoading',
    success: reply => ({ createAssignments: reply }),
    failure: keepError,
  });
  on(questionTitles, {
    busy: 'isLoading',
    success: reply => ({ listTitleQs: reply }),
    failure: keepError,
  });
  on(questionContent, {
    busy: 'isLoading',
    success: reply => ({ listContentQs: reply }),
    failure: keepError,
  });
  builder.addCase(updateDataListHomeWork, (state, { payload }) => {
    state.listDataHomeWorld = payload;
  });
});
