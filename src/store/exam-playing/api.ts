import { type OfSender, plain } from '../http/endpoints';
import { putBytes } from '../http/storage';
import { BASE_URL_MODULE } from '../players/baseUrl';
import type { PresignedUpload, UploadRequest } from '../school-online/types';
import type { AnswerUpload } from './types';

export const examPlayingApi = {
  getSignedUrl: plain<OfSender & { body: UploadRequest }, PresignedUpload>({
    method: 'POST',
    url: () => `${BASE_URL_MODULE}api/school-online/exam/signedUrl/answer`,
    body: ({ body }) => ({ extensionFile: body.extensionFile, fileType: body.fileType }),
    only200: true,
  }),
  /** Other statuses are no proof that the file is stored, even 201 and 204. */
  uploadImageAnswer: async ({ preSignedUrl, blob, fileType }: AnswerUpload): Promise<Response> => {
    const response = await putBytes(preSignedUrl, blob, fileType);
    if (response.status !== 200) throw new Error(`Error with status ${response.status}`);
    return response;
  },
};
