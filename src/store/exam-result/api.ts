import { fresh } from '../http/storage';
import { fetchTimeout, readJson } from '../http/transports';
import type { ExamResultFile } from './types';

/** The file is written anew when a teacher marks it again. */
export const getUrlDone = async ({ urlDone }: { urlDone: string }): Promise<ExamResultFile> => {
  // Phones ignore `cache`. A signed address bears no addition.
  const address = urlDone.includes('?') ? urlDone : fresh(urlDone);
  const response = await fetchTimeout(address, { cache: 'no-store' });
  if (response.status !== 200) throw new Error(`Error with status ${response.status}`);
  return readJson<ExamResultFile>(response);
};
