import { REQUEST_TIME_OUT, SUBMIT_TIME_OUT } from '@/shared/constants/const';
import { readAnswerFile, writeInTurn } from '../answers/answerFile';
import type { ExamAnswerFile } from '../answers/records';
import type { UserAnswerItem } from '../answers/userAnswers';
import { address } from '../http/address';
import { type OfSender, timed } from '../http/endpoints';
import { putBytes } from '../http/storage';
import { TIMEOUT_ERROR } from '../http/transports';
import { BASE_URL_MODULE } from '../players/baseUrl';
import type { ExamTestInfo, ExamTestStart } from '../school-exam/types';
import type { PresignedUpload, UploadRequest } from '../school-online/types';
import type { AnswerUpload, ExamQuestionFile, ExamSubmitBody, ExamSubmitReply } from './types';

export type OfTest = { testId: string };

const EXAM = `${BASE_URL_MODULE}api/school-online/exam/`;
/** Milliseconds for a write of the answer file. */
export const ANSWER_TIMEOUT = 5_000;

// All calls have the usual time-out: on a line that has died, a button would wait for ever.
export const examPlayingApi = {
  getExamTestInfo: timed<OfSender & OfTest, ExamTestInfo>({
    url: ({ testId }) => address`${EXAM}test/info/${testId}`,
    only200: status => `Error with status ${status} from test/info`,
    hasClock: true,
  }),
  startExamTest: timed<OfSender & OfTest, ExamTestStart>({
    url: ({ testId }) => address`${EXAM}test/start/${testId}`,
    only200: true,
  }),
  getExamListQuestion: timed<OfSender & { urlDoing: string }, ExamQuestionFile>({
    url: ({ urlDoing }) => urlDoing,
    only200: true,
  }),
  /** Rejects when the file can't be read: that is not the same as no answers. */
  getAnswerPremade: async ({ url }: { url: string }): Promise<Pick<ExamAnswerFile, 'data'>> => {
    const file = await readAnswerFile<UserAnswerItem>(url);
    if (file.state === 'failed') throw file.error;
    return { data: file.answers };
  },
  getSignedUrl: timed<OfSender & { body: UploadRequest }, PresignedUpload>({
    method: 'POST',
    url: () => `${EXAM}signedUrl/answer`,
    body: ({ body }) => ({ extensionFile: body.extensionFile, fileType: body.fileType }),
    only200: true,
  }),
  /** Other statuses are no proof that the file is stored, even 201 and 204. */
  uploadImageAnswer: async ({ preSignedUrl, blob, fileType }: AnswerUpload): Promise<Response> => {
    const response = await putBytes(preSignedUrl, blob, fileType, { timeout: REQUEST_TIME_OUT });
    if (response.status !== 200) throw new Error(`Error with status ${response.status}`);
    return response;
  },
  /** Gives the document back once it is stored. */
  putSendAnswerS3: async ({ url, body }: { url: string; body: ExamAnswerFile }) => {
    const { status } = await writeInTurn(url, body, { timeout: ANSWER_TIMEOUT }).catch(
      (error: Error) => {
        throw error.message === TIMEOUT_ERROR ? new Error('Timeout') : error;
      },
    );
    if (status !== 200) throw new Error(`Error with status ${status}`);
    return body;
  },
  examTestDoneEncrypt: timed<OfSender & { body: ExamSubmitBody }, ExamSubmitReply>({
    method: 'PUT',
    url: () => `${EXAM}test/receive/answer`,
    body: ({ body }) => body,
    timeout: SUBMIT_TIME_OUT,
    only200: true,
  }),
};
