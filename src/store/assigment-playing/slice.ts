import { createAction } from '@reduxjs/toolkit';
import type { AssignmentType, CodeOf } from '@/shared/constants/enums';
import { type Id, isSameId } from '@/shared/ids';
import { homeworkQuestions } from '../players/homeworkQuestions';
import { failureForms, requestActions, requestReducer } from '../request/slice';
import type { ApiResponse } from '../request/types';
import type { AssignmentInfo, StartedAssignment } from '../school-online/types';
import type { OfAssigment } from './api';
import type {
  AssigmentAnswerCache,
  AssigmentDoing,
  AssigmentQuestion,
  AssigmentUserAnswer,
  ContentType,
} from './types';

type Asked = { token: string } & OfAssigment;

const actions = requestActions('', failureForms.text);

export const doing = actions<Asked, ApiResponse<AssigmentDoing>>(
  'GET_ASSIGMENT_V2_REQUEST',
  'GET_ASSIGMENT_V2_SUCCESS',
  'GET_ASSIGMENT_V2_FAILURE',
);
export const answerFile = actions<{ url: string }, AssigmentUserAnswer[]>(
  'GET_ANSWER_PREMADE_REQUEST',
  'GET_ANSWER_PREMADE_SUCCESS',
  'GET_ANSWER_PREMADE_FAILURE',
);
export const sending = actions<
  { url: string; body: AssigmentUserAnswer[]; token: null },
  AssigmentUserAnswer[]
>('PUT_SEND_ANSWER_S3_REQUEST', 'PUT_SEND_ANSWER_S3_SUCCESS', 'PUT_SEND_ANSWER_S3_FAILURE');
export const done = actions<Asked & { onLost?: () => void }, ApiResponse>(
  'SUBMIT_ASSIGMENT_DONE_REQUEST',
  'SUBMIT_ASSIGMENT_DONE_SUCCESS',
  'SUBMIT_ASSIGMENT_DONE_FAILURE',
);
export const info = actions<Asked, ApiResponse<AssignmentInfo>>(
  'GET_ASSIGNMENT_INFOR_V2_REQUEST',
  'GET_ASSIGNMENT_INFOR_V2_SUCCESS',
  'GET_ASSIGNMENT_INFOR_V2_FAIL',
);
export const start = actions<Asked, StartedAssignment>(
  'START_ASSIGMENT_REQUEST',
  'START_ASSIGMENT_SUCCESS',
  'START_ASSIGMENT_FAILURE',
);

export const { action: getAssigmentRequest } = doing;
export const { success: getAnswerUrlPremadeSuccess } = answerFile;
export const { success: putSendAnswerS3Success } = sending;
export const { action: submitAssigmentDoneRequest } = done;
export const getCurrentQuestionAction = createAction<{ stepId: Id }>(
  'GET_ASSIGMENT_CURRENT_ACTION',
);
export const resetHomeWorkAction = createAction<unknown>('RESET_HOME_WORK_ACTION');
export const saveUserCacheAssigemtAction = createAction<AssigmentAnswerCache>(
  'CACHE_ASSIGMENT_USER_ACTION',
);

// Nothing here dispatches these: they belong to the store's public interface.
export const { action: getAnswerUrlPremadeRequest } = answerFile;
export const { action: putSendAnswerS3Request } = sending;
export const { action: getAssignmentInforV2Resquest } = info;
export const { action: startAssigmentRequest } = start;

interface AssigmentPlayingState {
  listQuestion: AssigmentQuestion[];
  /** A new identity draws the page anew and wipes what is typed on it: only showing gives one. */
  currentQuestion: AssigmentQuestion | null;
  isLoading: boolean;
  loadingSubmit: boolean;
  answerUrlPremade: string;
  assigmentName: string;
  assigmentType: CodeOf<typeof AssignmentType> | null;
  logId: Id;
  assignId: string;
  assigmentContenType: ContentType | null;
  /** As last read from the answer file or written to it. */
  userAnswerS3s: AssigmentUserAnswer[];
  /** Unix seconds, as are the two times below. */
  endTime: number | null;
  /** Attempts that were answered on this device, without old ones. */
  answerAssigmentCaches: AssigmentAnswerCache[];
  // Nothing here reads these: they belong to the store's public shape.
  answerPremadeLoading: boolean;
  isSending: boolean;
  preSignedUrlAnswer: string;
  timeServer: number | null;
  startTime: number | null;
}

const NO_ATTEMPT = { logId: '', assignId: '' };
const NO_FILE = { preSignedUrlAnswer: '', answerUrlPremade: '' };

const initialState: AssigmentPlayingState = {
  listQuestion: [],
  currentQuestion: null,
  answerPremadeLoading: true,
  isLoading: false,
  isSending: false,
  loadingSubmit: false,
  ...NO_FILE,
  assigmentName: '',
  assigmentType: null,
  ...NO_ATTEMPT,
  assigmentContenType: null,
  userAnswerS3s: [],
  timeServer: null,
  startTime: null,
  endTime: null,
  answerAssigmentCaches: [],
};

/** The first record of the same attempt makes room for the new one. Changes the list it is given. */
export const updateUserAnswers = (
  list: AssigmentAnswerCache[],
  record: AssigmentAnswerCache,
): AssigmentAnswerCache[] => {
  const place = list.findIndex(({ logId }) => logId === record.logId);
  if (place < 0) list.push(record);
  else list[place] = record;
  return list;
};

export const assigmentPlayingReducer = requestReducer(initialState, (on, builder) => {
  on(doing, {
    busy: 'isLoading',
    request: { currentQuestion: null, listQuestion: [], ...NO_FILE, ...NO_ATTEMPT },
    success: ({ data }) => ({
      preSignedUrlAnswer: data.preSignedUrlAnswer,
      answerUrlPremade: data.answerUrlPremade,
      assigmentType: data.assignmentType,
      assigmentContenType: data.assignmentContentType,
      assigmentName: data.name,
      logId: data.logId,
      assignId: data.assignId,
      timeServer: data.timeServer,
      startTime: data.startTime,
      endTime: data.startTime + data.duration,
      listQuestion: homeworkQuestions(data.data),
    }),
    failure: { ...NO_FILE, listQuestion: [], timeServer: null, endTime: null },
  });
  on(answerFile, {
    busy: 'answerPremadeLoading',
    request: { userAnswerS3s: [] },
    success: answers => ({ userAnswerS3s: answers }),
  });
  on(sending, { busy: 'isSending', success: answers => ({ userAnswerS3s: answers }) });
  on(done, { busy: 'loadingSubmit' });
  builder
    .addCase(getCurrentQuestionAction, (state, { payload }) => {
      const question = state.listQuestion.find(({ stepId }) => isSameId(stepId, payload.stepId));
      if (!question) return;
      const answer = state.userAnswerS3s.find(({ id }) => isSameId(id, payload.stepId));
      Object.assign(question, {
        userOptionText: answer?.optionText ?? [],
        userOptionId: answer?.optionId ?? [],
        linkAnswer: answer?.linkAnswer ?? '',
        assigmentContenType: state.assigmentContenType,
      });
      state.currentQuestion = question;
      state.isLoading = false;
    })
    .addCase(saveUserCacheAssigemtAction, (state, { payload }) => {
      updateUserAnswers(state.answerAssigmentCaches, payload);
    })
    .addCase(resetHomeWorkAction, state => {
      Object.assign(state, {
        answerPremadeLoading: true,
        loadingSubmit: false,
        isLoading: false,
        isSending: false,
        assigmentType: null,
        assigmentContenType: null,
        timeServer: null,
        startTime: null,
        assigmentName: '',
        ...NO_ATTEMPT,
      });
    });
});
