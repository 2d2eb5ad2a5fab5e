import { createAction } from '@reduxjs/toolkit';
import { type Id, isSameId } from '@/shared/ids';
import {
  type ExamAnswerCache,
  type ExamAnswerFile,
  isSameAttempt,
  updateUserAnswers,
} from '../answers/records';
import { type UserAnswerItem, updateUserAnswersWithLatest } from '../answers/userAnswers';
import { mapQuestionToDataStand } from '../players/examQuestions';
import { asList, failureForms, requestActions, requestReducer } from '../request/slice';
import type { ExamTestInfo, ExamTestStart } from '../school-exam/types';
import type { PresignedUpload, UploadRequest } from '../school-online/types';
import type { OfTest } from './api';
import type {
  AnswerUpload,
  ExamQuestionFile,
  ExamSubmitBody,
  ExamSubmitReply,
  SchoolQuestion,
} from './types';

type OfSender = { token: string };

const actions = requestActions('', failureForms.text);

export const testInfo = actions<OfSender & OfTest, ExamTestInfo>(
  'MDL_GET_EXAM_INFO_REQUEST',
  'MDL_GET_EXAM_INFO_SUCCESS',
  'MDL_GET_EXAM_INFO_FAILURE',
);
export const testStart = actions<OfSender & OfTest, ExamTestStart>(
  'MDL_START_EX_TEST_REQUEST',
  'MDL_START_EX_TEST_SUCCESS',
  'MDL_START_EX_TEST_FAILURE',
);
export const questionFile = actions<OfSender & { urlDoing: string }, ExamQuestionFile>(
  'MDL_QS_DOING_REQUEST',
  'MDL_QS_DOING_SUCCESS',
  'MDL_QS_DOING_FAILURE',
);
export const answerFile = actions<{ url: string }, Pick<ExamAnswerFile, 'data'>>(
  'MDL_ANSWER_PREMADE_REQUEST',
  'MDL_ANSWER_PREMADE_SUCCESS',
  'MDL_ANSWER_PREMADE_FAILURE',
);
export const signedUrl = actions<OfSender & { body: UploadRequest }, PresignedUpload>(
  'MDL_SIGNED_URL_REQUEST',
  'MDL_SIGNED_URL_SUCCESS',
  'MDL_SIGNED_URL_FAILURE',
);
export const uploadAnswer = actions<AnswerUpload, Response>(
  'MDL_UPLOAD_IMAGE_REQUEST',
  'MDL_UPLOAD_IMAGE_SUCCESS',
  'MDL_UPLOAD_IMAGE_FAILURE',
);
export const sending = actions<{ url: string; body: ExamAnswerFile }, ExamAnswerFile>(
  'MDL_SEND_ANSWER_S3_REQUEST',
  'MDL_SEND_ANSWER_S3_SUCCESS',
  'MDL_SEND_ANSWER_S3_FAILURE',
);
export const submission = actions<OfSender & { body: ExamSubmitBody }, ExamSubmitReply>(
  'MDL_SUBMIT_EXAM_TEST_REQUEST',
  'MDL_SUBMIT_EXAM_TEST_SUCCESS',
  'MDL_SUBMIT_EXAM_TEST_FAILURE',
);

export const { action: getExamTestInfoRequest } = testInfo;
export const { action: getQuestionDoingRequest } = questionFile;
export const { action: getSignedUrlRequest } = signedUrl;
export const { action: uploadImageAnswerRequest } = uploadAnswer;
export const { action: submitExamTestRequest } = submission;
export const setCurrentQsSchoolAction = createAction<{ stepId: Id }>(
  'MDL_SCHOOL_EXAM_CURRENT_ACTION',
);
export const resetSchoolCoreAction = createAction('RESET_SCHOOL_CORE_ACTION');
export const updateUserAnswersWithLatestAction = createAction<{
  userAnswerLocal: UserAnswerItem[];
  userAnswerS3: UserAnswerItem[];
}>('MDL_RESTORE_USER_ANSWER_ACTION');
/** The record takes the place of the same attempt's, whole: copy from that what has to stay. */
export const saveUserCacheAnswerAction = createAction<ExamAnswerCache>('MDL_CACHE_USER_ACTION');
export const toogleMonitoStatus = createAction<boolean>('MDL_TOOGLE_MONITOR_STATUS');

// Nothing here dispatches these: they belong to the store's public interface.
export const { action: startExamTestRequest } = testStart;
export const { action: getAnswerUrlPremadeRequest, success: getAnswerUrlPremadeSuccess } =
  answerFile;
export const { action: putSendAnswerS3Request } = sending;

/** What the submission's failure says when the server refused it and the pupil has read why. */
export const REFUSED = 'ERROR';

interface ExamPlayingState {
  examTestInfo: ExamTestInfo | null;
  /** Why the test's information or its questions can't be shown. */
  error: string;
  /** A new identity draws the page anew and wipes what is typed on it: only showing gives one. */
  currentQuestion: SchoolQuestion | null;
  listQuestion: SchoolQuestion[];
  isLoading: boolean;
  /** Of the attempt on screen, whether they have arrived or not. */
  userAnswer: UserAnswerItem[];
  encrypt: string;
  /** Attempts that were begun on this device, without old ones; all that outlives a restart. */
  answerCaches: ExamAnswerCache[];
  /** Off while the app itself sends the pupil elsewhere, as to the camera. */
  monitorStatus: boolean;
  // Nothing here reads these: they belong to the store's public shape.
  answerPremadeLoading: boolean;
  /** Ends with the answer that names the uploaded file, or with a failure. */
  isSending: boolean;
  loadingSubmit: boolean;
  isSubmit: boolean;
  isRestoreAnswer: boolean;
}

const AT_REST = {
  answerPremadeLoading: true,
  isLoading: false,
  isSending: false,
  loadingSubmit: false,
  isRestoreAnswer: false,
  isSubmit: false,
  examTestInfo: null,
  currentQuestion: null,
  encrypt: '',
  monitorStatus: true,
  userAnswer: [],
};

const initialState: ExamPlayingState = {
  ...AT_REST,
  error: '',
  listQuestion: [],
  answerCaches: [],
};

/** Entries that lack their question are left out. */
export const questionsOf = ({ data, listSectionName }: ExamQuestionFile): SchoolQuestion[] =>
  mapQuestionToDataStand(asList(data), listSectionName).filter(({ stepId }) => stepId != null);

export const examPlayingReducer = requestReducer(initialState, (on, builder) => {
  on(testInfo, {
    request: { error: '', isRestoreAnswer: false },
    success: info => ({ examTestInfo: info, error: '' }),
    failure: error => ({ examTestInfo: null, error }),
  });
  on(testStart, {});
  on(questionFile, {
    busy: 'isLoading',
    request: { currentQuestion: null, listQuestion: [] },
    success: file => ({
      listQuestion: questionsOf(file),
      encrypt: file.encrypt ?? '',
      error: '',
    }),
    failure: error => ({ listQuestion: [], encrypt: '', error }),
  });
  on(answerFile, {
    busy: 'answerPremadeLoading',
    request: { userAnswer: [] },
    success: ({ data }) => ({ userAnswer: asList(data) }),
  });
  on(signedUrl, { request: { isSending: true }, failure: { isSending: false } });
  on(uploadAnswer, { failure: { isSending: false } });
  on(sending, { busy: 'isSending' });
  on(submission, {
    busy: 'loadingSubmit',
    success: { isSubmit: true },
    failure: text => ({ isSubmit: text !== REFUSED }),
  });
  builder
    .addCase(setCurrentQsSchoolAction, (state, { payload }) => {
      const question = state.listQuestion.find(({ stepId }) => isSameId(stepId, payload.stepId));
      if (!question) return;
      const answer = state.userAnswer.find(({ stepId }) => isSameId(stepId, payload.stepId));
      Object.assign(question, {
        userOptionId: answer?.dataOptionId ?? [],
        userOptionText: answer?.dataOptionText ?? [],
        imageAnswer: answer?.imageAnswer ?? [],
      });
      state.currentQuestion = question;
    })
    .addCase(updateUserAnswersWithLatestAction, (state, { payload }) => {
      state.userAnswer = updateUserAnswersWithLatest(payload.userAnswerLocal, payload.userAnswerS3);
      state.isRestoreAnswer = true;
    })
    .addCase(saveUserCacheAnswerAction, (state, { payload }) => {
      updateUserAnswers(state.answerCaches, payload);
      // A photo may arrive when the pupil is in another exam already.
      if (!state.examTestInfo || isSameAttempt(state.examTestInfo, payload))
        state.userAnswer = payload.data;
    })
    .addCase(toogleMonitoStatus, (state, { payload }) => {
      state.monitorStatus = payload;
    })
    .addCase(resetSchoolCoreAction, state => {
      Object.assign(state, AT_REST);
    });
});
