export interface AnswerUpload {
  preSignedUrl: string;
  blob: Blob;
  fileType: string;
}
