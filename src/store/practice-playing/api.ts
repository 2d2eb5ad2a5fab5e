import { address } from '../http/address';
import { plain } from '../http/endpoints';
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
type Answer = { body: PracticeAnswerBody };
type SpokenFile = { extensionFile: string; fileName: string; stepId: Id };

const practice = `${BASE_URL_MODULE}api/practice/`;
const questions = `${practice}questions/`;

const answerTo = (url: (args: Answer) => string) =>
  plain<Answer, AnswerResult>({ method: 'POST', url, body: ({ body }) => body, only200: true });

export const practicePlayingApi = {
  getPracticeInfo: plain<Params<'problemId'>, PracticeInfo>({
    url: ({ params }) => address`${practice}info/${params.problemId}`,
    only200: true,
  }),
  startPractice: plain<Params<'problemId'>, { stepIdNow?: Id }>({
    url: ({ params }) => address`${practice}start/${params.problemId}`,
  }),
  getPracticeDetail: plain<Params<'problemId' | 'stepId'>, QuestionDetail>({
    url: ({ params }) => address`${questions}detail/${params.problemId}/${params.stepId}`,
  }),
  getQuestionTestViewer: plain<{ problemId: Id; stepId: Id }, { stepId?: Id }>({
    url: ({ problemId, stepId }) => address`${questions}testview/${stepId}/${problemId}`,
    only200: true,
  }),

  sendAnswer: answerTo(() => `${questions}sendanswer`),
  sendAnswerTestViewer: answerTo(
    ({ body }) => address`${questions}testview/sendanswer/${body.stepId}/${body.problemId}`,
  ),
  studentSendAnswer: answerTo(() => `${questions}studentCheckAnswer`),
  getNoAnswerDetail: plain<Params<'stepId'>, AnswerResult>({
    url: ({ params }) => address`${questions}noanswer/detail/${params.stepId}`,
  }),

  pausePractice: plain<Params<'problemId'>, PauseStatistics>({
    url: ({ params }) => address`${practice}pause/${params.problemId}`,
  }),
  updateBookMark: plain<{ body: BookMarkBody }, { bookMarkStatus?: boolean }>({
    method: 'POST',
    url: () => `${BASE_URL_MODULE}api/bookmark/question`,
    body: ({ body }) => body,
    only200: true,
  }),
  getFlashCardDetail: plain<Params<'stepId' | 'flashcardId'>, { content?: string }>({
    url: ({ params }) =>
      address`${practice}flashcard/detail/${params.stepId}/${params.flashcardId}`,
  }),
  getDetailFlashcard: plain<{ stepId: Id; flashcardVideo: Id }>({
    url: ({ stepId, flashcardVideo }) =>
      address`${practice}flashcard/detail/${stepId}/${flashcardVideo}`,
  }),

  getSignedUrl: plain<SpokenFile, SpokenUpload>({
    method: 'POST',
    url: () => `${practice}speaking/pre-signed-url`,
    body: ['extensionFile', 'fileName', 'stepId'],
    only200: true,
  }),

  getS3ReportQuestion: plain<{ idQues: Id }, { preSignedUrl?: string; urlFile?: string }>({
    url: ({ idQues }) => address`${BASE_URL_MODULE}api/question/pre-signed-url/report/${idQues}`,
  }),
  /** The caller reads the status. */
  putImageS3: ({ preSignedUrl, imageBlob }: { preSignedUrl: string; imageBlob: Blob }) =>
    send(preSignedUrl, {
      method: 'PUT',
      headers: { Accept: 'application/json, text/plain, */*', 'Content-Type': 'image/jpeg' },
      body: imageBlob,
    }),
  postWarningReport: plain<WarningReport, { status?: number; msg?: string }>({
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
  }),
};
