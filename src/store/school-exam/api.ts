import { getBlob } from '@/shared/files';
import { API_BASE } from '@/shared/settings';
import { writeInTurn } from '../answers/answerFile';
import type { AnswerDocument } from '../answers/merge';
import { address } from '../http/address';
import { authed } from '../http/endpoints';
import { fresh, putBytes } from '../http/storage';
import { readJson, send } from '../http/transports';
import type { PresignedUpload, UploadRequest } from '../school-online/types';
import type {
  ExamDetail,
  ExamListItem,
  ExamTestConfig,
  ExamTestInfo,
  ExamTestStart,
} from './types';

interface OfTest {
  testId: string;
}

const EXAM = `${API_BASE}api/school-online/exam/`;

const read = <Args extends object, Reply>(url: (args: Args) => string) =>
  authed<Args, Reply>({ url });

export const getExamList = read<object, ExamListItem[]>(() => `${EXAM}list`);
export const getExamDetail = read<{ examId: string }, ExamDetail>(
  ({ examId }) => address`${EXAM}detail/${examId}`,
);
export const getExamTestConfig = read<OfTest, ExamTestConfig>(
  ({ testId }) => address`${EXAM}test/config/${testId}`,
);
export const getExamTestInfo = read<OfTest, ExamTestInfo>(
  ({ testId }) => address`${EXAM}test/info/${testId}`,
);
export const getExamTestStart = authed<OfTest, ExamTestStart>(
  { url: ({ testId }) => address`${EXAM}test/start/${testId}` },
  { requiresTimeout: true },
);

// Nothing here calls these: they belong to the module's public interface.
export const getSignedUrlAnswer = authed<{ body: UploadRequest }, PresignedUpload>({
  method: 'POST',
  url: () => `${EXAM}signedUrl/answer`,
  body: ({ body }) => body,
});
export const putAnswerEncrypt = authed<{ dataSendAnswer: object }>({
  method: 'PUT',
  url: () => `${EXAM}test/receive/answer-encrypt`,
  body: ({ dataSendAnswer }) => dataSendAnswer,
});
/** The questions of an attempt. */
export const getDataQuestion = async <Questions = unknown>({ urlDoing }: { urlDoing: string }) =>
  readJson<Questions>(await send(urlDoing));
/** The answer file as it stands. To restore a pupil's work, use `readAnswerFile`. */
export const getFileAnswerUser = async <File = unknown>({
  fileAnswerUser,
}: {
  fileAnswerUser: string;
}) => readJson<File>(await send(fresh(fileAnswerUser)));
/** Only status 200 of the reply means that the answers are stored; the same for a picture. */
export const putS3Answer = (preSignedUrl: string, answers: AnswerDocument): Promise<Response> =>
  writeInTurn(preSignedUrl, answers);
export const putS3AnswerImage = async ({
  path,
  fileType,
  preSignedUrl,
}: {
  path: string;
  fileType: string;
  preSignedUrl: string;
}): Promise<Response> => putBytes(preSignedUrl, await getBlob(path), fileType);
