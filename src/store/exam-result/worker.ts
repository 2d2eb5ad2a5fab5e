import { refusal } from '../players/accept';
import { row, watchRequests } from '../request/worker';
import { getUrlDone } from './api';
import { resultQuestions } from './questions';
import { examDetailDone, resetExamTestAction } from './slice';
import type { ExamResultFile } from './types';

const getResult = async ({ urlDone }: { urlDone?: string }): Promise<ExamResultFile> => {
  if (!urlDone) throw new Error('Chưa có kết quả chi tiết :(( ');
  return getUrlDone({ urlDone });
};

/** Without questions there is nothing to show yet. */
const acceptResult = (file: ExamResultFile | null): void => {
  if (resultQuestions(file).length === 0) throw refusal(file, 'Unknow error');
};

export const examResultSaga = watchRequests([
  row(examDetailDone, {
    call: getResult,
    accept: acceptResult,
    mode: 'latest',
    endedBy: resetExamTestAction,
  }),
]);
