import { fetchTimeout, readJson } from '@/store/http/transports';
import { questionsOf, secondsOf } from '@/store/mock-exam/attempt';
import type { MockExamConfigFile, MockExamQuestionEntry } from '@/store/mock-exam/types';

export interface Test {
  name: string;
  /** Seconds. */
  duration: number;
  entries: MockExamQuestionEntry[];
}

export const loadTest = async (url: string): Promise<Test> => {
  const file = await readJson<MockExamConfigFile | null>(await fetchTimeout(url));
  const entries = file ? questionsOf(file) : [];
  if (!file || entries.length === 0) return { name: '', duration: 0, entries };
  return { name: file.name ?? '', duration: secondsOf(file.duration), entries };
};
