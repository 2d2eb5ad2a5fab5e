import { createAction } from '@reduxjs/toolkit';
import { isSameId } from '@/shared/ids';
import { questionOf } from '../players/question';
import { failureForms, requestActions, requestReducer } from '../request/slice';
import type {
  AnswerResult,
  BookMarkBody,
  PauseStatistics,
  PracticeAnswerBody,
  PracticeInfo,
  PracticeQuestion,
  QuestionDetail,
  SpokenUpload,
  WarningReport,
} from './types';

type Id = string | number;
type Token = { token: string };
type Params<Names extends string> = Token & { params: { [Name in Names]: Id | undefined } };
type Answer = Token & { body: PracticeAnswerBody };

const actions = requestActions('', failureForms.text);

export const practiceInfo = actions<Params<'problemId'>, PracticeInfo>(
  'MDL_PRACTICE_INFO_REQUEST',
  'MDL_PRACTICE_INFO_SUCCESS',
  'MDL_PRACTICE_INFO_FAILURE',
);
export const start = actions<Params<'problemId'>, { stepIdNow?: Id }>(
  'START_PRACTICE_REQUEST',
  'START_PRACTICE_SUCCESS',
  'START_PRACTICE_FAILURE',
);
export const questionDetail = actions<Params<'problemId' | 'stepId'>, QuestionDetail>(
  'GET_QUESTION_DETAIL_REQUEST',
  'GET_QUESTION_DETAIL_SUCCESS',
  'GET_QUESTION_DETAIL_FAILURE',
);
export const testViewer = actions<Token & { problemId: Id; stepId: Id }, PracticeQuestion>(
  'GET_QUESTION_TEST_VIEWER_REQUEST',
  'GET_QUESTION_TEST_VIEWER_SUCCESS',
  'GET_QUESTION_TEST_VIEWER_FAILURE',
);
export const noAnswer = actions<Params<'stepId'>, AnswerResult>(
  'GET_NO_ANSWER_STUDENT_REQUEST',
  'GET_NO_ANSWER_STUDENT_SUCCESS',
  'GET_NO_ANSWER_STUDENT_FAILURE',
);
export const answer = actions<Answer, AnswerResult>(
  'POST_SEND_ANSWER_REQUEST',
  'POST_SEND_ANSWER_SUCCESS',
  'POST_SEND_ANSWER_FAILURE',
);
export const studentAnswer = actions<Answer, AnswerResult>(
  'POST_SEND_ANSWER_STUDENT_REQUEST',
  'POST_SEND_ANSWER_STUDENT_SUCCESS',
  'POST_SEND_ANSWER_STUDENT_FAILURE',
);
/** Its outcomes are those of an ordinary answer; its own are never put. */
export const testViewerAnswer = actions<Answer, AnswerResult>(
  'POST_SEND_ANSWER_TESTVIEWER_REQUEST',
  'POST_SEND_ANSWER_TESTVIEWER_SUCCESS',
  'POST_SEND_ANSWER_TESTVIEWER_FAILURE',
);
export const pause = actions<Params<'problemId'>, PauseStatistics>(
  'PAUSE_PRACTICE_REQUEST',
  'PAUSE_PRACTICE_SUCCESS',
  'PAUSE_PRACTICE_FAILURE',
);
export const flashCard = actions<Params<'stepId' | 'flashcardId'>, { content?: string }>(
  'GET_FLASHCARD_DETAIL_REQUEST',
  'GET_FLASHCARD_DETAIL_SUCCESS',
  'GET_FLASHCARD_DETAIL_FAILURE',
);
export const bookMark = actions<Token & { body: BookMarkBody }, { bookMarkStatus?: boolean }>(
  'BOOK_MARK_REQUEST',
  'BOOK_MARK_SUCCESS',
  'BOOK_MARK_FAILURE',
);
export const s3Report = actions<
  Token & { idQues: Id },
  { preSignedUrl?: string; urlFile?: string }
>('S3_REPORT_QUESTION_REQUEST', 'S3_REPORT_QUESTION_SUCCESS', 'S3_REPORT_QUESTION_FAILURE');
export const imageS3 = actions<{ preSignedUrl: string; imageBlob: Blob }, Response>(
  'IMAGE_S3_REQUEST',
  'IMAGE_S3_SUCCESS',
  'IMAGE_S3_FAILURE',
);
export const warningReport = actions<Token & WarningReport, { status?: number; msg?: string }>(
  'WARNING_REPORT_REQUEST',
  'WARNING_REPORT_SUCCESS',
  'WARNING_REPORT_FAILURE',
);
export const detailFlashcard = actions<Token & { stepId: Id; flashcardVideo: Id }>(
  'DETAIL_FLASHCARD_REQUEST',
  'DETAIL_FLASHCARD_SUCCESS',
  'DETAIL_FLASHCARD_FAILURE',
);
export const preSigned = requestActions('', failureForms.error)<
  Token & { extensionFile: string; fileName: string; stepId: Id | undefined },
  SpokenUpload
>(
  'GET_PRE_SIGNED_SPEAKING_REQUEST',
  'GET_PRE_SIGNED_SPEAKING_SUCCESS',
  'GET_PRE_SIGNED_SPEAKING_FAILED',
);

export const { action: getPracticeInfoRequest } = practiceInfo;
export const { action: startPracticeRequest } = start;
export const { action: getQuestionDetailRequest } = questionDetail;
export const { action: getQuestionTestViewerRequest } = testViewer;
export const { action: getNoAnswerStudentRequest } = noAnswer;
export const { action: postSendAnswerRequest } = answer;
export const { action: postSendAnswerStudentRequest } = studentAnswer;
export const { action: postSendAnswerTestRequest } = testViewerAnswer;
export const { action: pausePracticeRequest } = pause;
export const { action: getFlashCardDetailRequest } = flashCard;
export const { action: bookMarkRequest } = bookMark;
export const { action: s3ReportQuestionRequest } = s3Report;
export const { action: imageS3Request } = imageS3;
export const { action: warningReportRequest } = warningReport;
export const { action: getPreSignedSpeakingRequest } = preSigned;

export const selectCurrentQuestionAction = createAction<
  QuestionDetail & { stepIdNow: Id | undefined }
>('SELECT_CURRENT_QUESTION_ACTION');
export const resetPracticePlaying = createAction<unknown>('RESET_PRACTICE_PLAYING');

// Nothing here dispatches these: they belong to the store's public interface.
export const { failure: startPracticeFailure } = start;
export const { success: postSendAnswerSuccess } = answer;
export const { action: detailFlashcardRequest } = detailFlashcard;

interface PracticePlayingState {
  /** A question or the upload address of a spoken answer is on its way. */
  isLoading: boolean;
  isSending: boolean;
  practiceInfo: PracticeInfo | null;
  /** A new identity draws the page anew and wipes what is typed on it: only selecting gives one. */
  currentQuestion: PracticeQuestion | null;
  /** The last answer's result, or the model answer of a question that the pupil marks. */
  sendAnswerData: AnswerResult | null;
  percentComplete: number | undefined;
  /** Of the answer on its way. */
  isSkip: boolean | null;
  countAnswer: { totalCorrect?: number; totalInCorrect?: number; totalSkip?: number };
  pauseRes: PauseStatistics | null;
  flashCardDetail: { content?: string } | null;
  // Nothing here reads these: they belong to the store's public shape.
  practiceDetail: QuestionDetail | null;
  dataPreSigned: SpokenUpload | null;
  practiceInfoLoading: boolean;
}

const NONE = { totalCorrect: 0, totalInCorrect: 0, totalSkip: 0 };

const initialState: PracticePlayingState = {
  isLoading: false,
  isSending: false,
  practiceDetail: null,
  practiceInfo: null,
  currentQuestion: null,
  sendAnswerData: null,
  dataPreSigned: null,
  percentComplete: 0,
  practiceInfoLoading: false,
  isSkip: null,
  countAnswer: NONE,
  pauseRes: null,
  flashCardDetail: null,
};

/** An answer may arrive after its player was left: what is open now has nothing to do with it. */
const isOnScreen = (
  { currentQuestion }: PracticePlayingState,
  asked: { stepId: Id | undefined } | undefined,
) => !asked || isSameId(asked.stepId, currentQuestion?.stepId);

/** Where it comes as a text, one more than 2 would be 21. */
const countOf = (count: number | undefined) => count && Number(count);

/** The next question brings the server's own counts. */
const counted = (
  { totalCorrect = 0, totalInCorrect = 0, totalSkip = 0 }: PracticePlayingState['countAnswer'],
  { isAnswer, isSkip }: AnswerResult,
) => ({
  totalCorrect: totalCorrect + (isAnswer === true ? 1 : 0),
  totalSkip: totalSkip + (isSkip === true ? 1 : 0),
  totalInCorrect: totalInCorrect + (isAnswer !== true && isSkip !== true ? 1 : 0),
});

export const practicePlayingReducer = requestReducer(initialState, (on, builder) => {
  on(practiceInfo, {
    busy: 'practiceInfoLoading',
    request: { practiceInfo: null },
    keeps: 'practiceInfo',
  });
  on(start, { failure: { currentQuestion: null, countAnswer: NONE } });
  on(questionDetail, {
    busy: 'isLoading',
    request: { practiceDetail: null },
    success: reply => ({ practiceDetail: reply }),
    failure: { currentQuestion: null },
  });
  on(noAnswer, {
    request: { isSending: true },
    success: (reply, state, { params }) =>
      isOnScreen(state, params) ? { sendAnswerData: reply, isSending: false } : {},
    failure: (_, state, { params }) =>
      isOnScreen(state, params) ? { sendAnswerData: null, isSending: false } : {},
  });
  for (const sent of [answer, studentAnswer]) {
    on(sent, {
      request: ({ body }) => ({ isSending: true, isSkip: body.isSkip }),
      success: (result, state, request) =>
        isOnScreen(state, request.body)
          ? {
              countAnswer: counted(state.countAnswer, result),
              percentComplete: result.percentComplete,
              sendAnswerData: result,
              isSending: false,
              isSkip: null,
            }
          : {},
      failure: (_, state, request) =>
        isOnScreen(state, request.body)
          ? { sendAnswerData: null, isSending: false, isSkip: null }
          : {},
    });
  }
  on(pause, { request: { pauseRes: null }, keeps: 'pauseRes' });
  on(flashCard, { request: { flashCardDetail: null }, keeps: 'flashCardDetail' });
  on(preSigned, { busy: 'isLoading', keeps: 'dataPreSigned' });

  builder.addCase(selectCurrentQuestionAction, (state, { payload }) => {
    const question = questionOf<'listStep', PracticeQuestion>(
      payload,
      'listStep',
      payload.stepIdNow,
    );
    state.currentQuestion = question;
    state.countAnswer = {
      totalCorrect: countOf(question?.totalCorrects),
      totalInCorrect: countOf(question?.totalIncorrects),
      totalSkip: countOf(question?.totalSkip),
    };
    state.percentComplete = question?.percentComplete;
  });
  builder.addCase(resetPracticePlaying, state => {
    // A request that still runs must not lock the buttons of the next practice.
    Object.assign(state, { isLoading: false, isSending: false, isSkip: null });
    state.currentQuestion = null;
    state.sendAnswerData = null;
  });
});
