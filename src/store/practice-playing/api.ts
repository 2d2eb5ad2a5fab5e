import { address } from '../http/address';
import { type OfSender, timed } from '../http/endpoints';
import { send } from '../http/transports';
import { BASE_URL_MODULE } from '../players/baseUrl';
import type {
  AnswerResult,
  BookMarkBody,
  PauseStatistics,
  PracticeAnswerBody,
  PracticeInfo,
  QuestionDetail,
  SpokenUpload,
  WarningReport,
} from './types';

type Id = string | number;
type Params<Names extends string> = { params: { [Name in Names]: Id | undefined } };
type Answer = OfSender & { body: PracticeAnswerBody };
type SpokenFile = OfSender & { extensionFile: string; fileName: string; stepId: Id | undefined };

// All calls have the usual time-out: on a line that has died, a button would wait for ever.
const practice = `${BASE_URL_MODULE}api/practice/`;
const questions = `${practice}questions/`;

const answerTo = (url: (args: Answer) => string) =>
  timed<Answer, AnswerResult>({ method: 'POST', url, body: ({ body }) => body, only200: true });

export const practicePlayingApi = {
  getPracticeInfo: timed<Params<'problemId'>, PracticeInfo>({
    url: ({ params }) => address`${practice}info/${params.problemId}`,
    only200: true,
  }),
  startPractice: timed<Params<'problemId'>, { stepIdNow?: Id }>({
    url: ({ params }) => address`${practice}start/${params.problemId}`,
  }),
  getPracticeDetail: timed<Params<'problemId' | 'stepId'>, QuestionDetail>({
    url: ({ params }) => address`${questions}detail/${params.problemId}/${params.stepId}`,
  }),
  getQuestionTestViewer: timed<{ problemId: Id; stepId: Id }, { stepId?: Id }>({
    url: ({ problemId, stepId }) => address`${questions}testview/${stepId}/${problemId}`,
    only200: true,
  }),

  sendAnswer: answerTo(() => `${questions}sendanswer`),
  sendAnswerTestViewer: answerTo(
    ({ body }) => address`${questions}testview/sendanswer/${body.stepId}/${body.problemId}`,
  ),
  studentSendAnswer: answerTo(() => `${questions}studentCheckAnswer`),
  getNoAnswerDetail: timed<Params<'stepId'>, AnswerResult>({
    url: ({ params }) => address`${questions}noanswer/detail/${params.stepId}`,
  }),

  pausePractice: timed<Params<'problemId'>, PauseStatistics>({
    url: ({ params }) => address`${practice}pause/${params.problemId}`,
  }),
  updateBookMark: timed<{ body: BookMarkBody }, { bookMarkStatus?: boolean }>({
    method: 'POST',
    url: () => `${BASE_URL_MODULE}api/bookmark/question`,
    body: ({ body }) => body,
    only200: true,
  }),
  getFlashCardDetail: timed<Params<'stepId' | 'flashcardId'>, { content?: string }>({
    url: ({ params }) =>
      address`${practice}flashcard/detail/${params.stepId}/${params.flashcardId}`,
  }),
  getDetailFlashcard: timed<{ stepId: Id; flashcardVideo: Id }>({
    url: ({ stepId, flashcardVideo }) =>
      address`${practice}flashcard/detail/${stepId}/${flashcardVideo}`,
  }),

  getSignedUrl: timed<SpokenFile, SpokenUpload>({
    method: 'POST',
    url: () => `${practice}speaking/pre-signed-url`,
    only200: true,
  }),

  getS3ReportQuestion: timed<{ idQues: Id }, { preSignedUrl?: string; urlFile?: string }>({
    url: ({ idQues }) => address`${BASE_URL_MODULE}api/question/pre-signed-url/report/${idQues}`,
  }),
  /** The caller reads the status. */
  putImageS3: ({ preSignedUrl, imageBlob }: { preSignedUrl: string; imageBlob: Blob }) =>
    send(preSignedUrl, {
      method: 'PUT',
      headers: { Accept: 'application/json, text/plain, */*', 'Content-Type': 'image/jpeg' },
      body: imageBlob,
    }),
  postWarningReport: timed<WarningReport, { status?: number; msg?: string }>({
    method: 'POST',
    url: () => `${BASE_URL_MODULE}api/question/report`,
    body: ({ describe, typeError, linkImg, GradeId, numberQuestion, subjectId }) => ({
      contentReport: describe,
      error: typeError,
      linkImg,
      gradeId: GradeId,
      numberQuestion,
      subjectId,
    }),
    anyStatus: true,
  }),
};
