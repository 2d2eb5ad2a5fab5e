import { failureForms, requestActions, requestReducer } from '../request/slice';
import type { PresignedUpload, UploadRequest } from '../school-online/types';
import type { AnswerUpload } from './types';

const actions = requestActions('', failureForms.text);

export const signedUrl = actions<{ token: string; body: UploadRequest }, PresignedUpload>(
  'MDL_SIGNED_URL_REQUEST',
  'MDL_SIGNED_URL_SUCCESS',
  'MDL_SIGNED_URL_FAILURE',
);
export const uploadAnswer = actions<AnswerUpload, Response>(
  'MDL_UPLOAD_IMAGE_REQUEST',
  'MDL_UPLOAD_IMAGE_SUCCESS',
  'MDL_UPLOAD_IMAGE_FAILURE',
);

export const { action: getSignedUrlRequest } = signedUrl;
export const { action: uploadImageAnswerRequest } = uploadAnswer;

interface ExamPlayingState {
  /** Ends with the answer that names the uploaded file, or with a failure. */
  isSending: boolean;
}

const initialState: ExamPlayingState = { isSending: false };

export const examPlayingReducer = requestReducer(initialState, on => {
  on(signedUrl, { request: { isSending: true }, failure: { isSending: false } });
  on(uploadAnswer, { failure: { isSending: false } });
});
