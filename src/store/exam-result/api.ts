import { fetchTimeout, readJson } from '../http/transports';
import type { ExamResultFile } from './types';

/** The file lies open, and is written anew when a teacher marks it again. */
export const getUrlDone = async ({ urlDone }: { urlDone: string }): Promise<ExamResultFile> => {
  const response = await fetchTimeout(urlDone, { cache: 'no-store' });
  if (response.status !== 200) throw new Error(`Error with status ${response.status}`);
  return readJson<ExamResultFile>(response);
};
