import { API_BASE } from '@/shared/settings';
import { writeInTurn } from '../answers/answerFile';
import type { AnswerDocument } from '../answers/merge';
import { address } from '../http/address';
import { type OfSender, orElse, timed } from '../http/endpoints';
import { getJson } from '../http/storage';
import { fetchTimeout, readJson } from '../http/transports';
import type { ApiResponse } from '../request/types';
import { toError } from '../request/worker';
import type {
  PresignedUpload,
  SharedFileConfig,
  SharedFileResult,
  SharedFileSubmission,
  UploadRequest,
} from './types';

const SIGNED = `${API_BASE}api/school-online/assignment/s3/assign/signed-url-`;
const SHARED = `${API_BASE}api/school-online/assignment-file-share/`;

/** An upload address, or an empty text. */
export const signedUrlAttachment = orElse(
  timed<UploadRequest & { assignId: string }, PresignedUpload>({
    method: 'POST',
    url: () => `${SIGNED}attachment`,
  }),
  () => '' as const,
);

/** Rewrites an attempt's answer file. Only status 200 of the reply means that it is stored. */
export const submitDataAnswerToS3Api = ({
  preSignedUrl,
  dataAnswer,
  tries,
}: {
  preSignedUrl: string;
  dataAnswer: AnswerDocument;
  tries?: number;
}): Promise<Response> => writeInTurn(preSignedUrl, dataAnswer, { tries });

export const getDetailExcById = timed<{ id: string }, SharedFileConfig>({
  url: ({ id }) => address`${SHARED}info/config/${id}`,
});
/** The argument is spelt as its callers spell it. */
export const getPresignedUrlSharedFile = timed<
  OfSender & { extendsionFile: string },
  PresignedUpload
>({
  method: 'POST',
  url: () => `${SHARED}presign-upload`,
  body: ({ extendsionFile }) => ({ extensionFile: extendsionFile }),
});
export const submitSharedFile = timed<OfSender & SharedFileSubmission, ApiResponse>({
  method: 'PUT',
  url: () => `${SHARED}submit`,
  anyStatus: true,
});
export const getDetailSharedFile = timed<{ id: string }, ApiResponse<SharedFileResult>>({
  url: ({ id }) => address`${SHARED}detail/${id}`,
  // Not marked yet.
  anyStatus: [5],
});

// Nothing here calls these: they belong to the module's public interface.
export const sendSignedUrl = timed<OfSender & UploadRequest, PresignedUpload>({
  method: 'POST',
  url: () => `${API_BASE}api/school-online/exam/signedUrl/answer`,
});
const signedUrlOfAllAnswers = (timeout?: number) =>
  timed<OfSender & { assignId: string; assignmentIdLog: string }>({
    method: 'POST',
    url: () => `${SIGNED}all-answer`,
    timeout,
  });
export const signedUrlAllAnswer = signedUrlOfAllAnswers();
export const getUrlForSendAnswerAssignmentAllQuestion = orElse(
  signedUrlOfAllAnswers(30_000),
  () => null,
);
/**
 * What stands in an answer file, or why it can't be read: a missing file, too. To restore a pupil's work,
 * use `readAnswerFile`.
 */
export const getDataAnswerAssignmentsJson = async <Data = unknown>({
  url,
}: {
  url: string;
}): Promise<{ status: true; data: Data } | { status: false; error: string }> => {
  try {
    const response = await getJson(url);
    if (response.status !== 200) return { status: false, error: String(response.status) };
    return { status: true, data: await readJson<Data>(response) };
  } catch (error) {
    return { status: false, error: toError(error).message || 'unknow' };
  }
};
export const submitAnswerToS3OfAssignmentAllQuestion = ({
  url,
  dataSendAnswer,
}: {
  url: string;
  dataSendAnswer: unknown;
}): Promise<Response> =>
  fetchTimeout(url, {
    method: 'PUT',
    headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
    body: JSON.stringify(dataSendAnswer),
  });
