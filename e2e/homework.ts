import type { Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';

/** Asks as the card before a homework or an exam does, until the line lets it. */
const start = (page: Page, method: string, path: string) =>
  page.evaluate(
    async ([verb, address]) => {
      // The token is read from the page's storage, so the pupil has to be signed in before this
      // runs.
      const headers = {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Authorization: `Bearer ${localStorage.getItem('@token')}`,
      };
      // A refused request and a broken connection both count as not started.
      const isStarted = () =>
        fetch(address, { method: verb, headers }).then(
          ({ ok }) => ok,
          () => false,
        );
      // Tries again every 200 ms without a limit of its own; a start that never succeeds ends with
      // the test's timeout.
      while (!(await isStarted())) await new Promise(resolve => setTimeout(resolve, 200));
    },
    [method, `/main/api/school-online/${path}`] as const,
  );

export const startHomework = (page: Page, assignId: string) =>
  start(page, 'POST', `assignment/start/${assignId}`);
export const startExam = (page: Page, testId: string) =>
  start(page, 'GET', `exam/test/start/${testId}`);

interface Stored {
  id: string;
  optionId?: number[];
  optionText?: string[];
}

/** What the answer file of a homework holds, by the number of the question. */
export const storedAnswers = ({ db }: StandIn, assignId: string): Record<number, string> => {
  const attempt = [...db.homework].find(([key]) => key.endsWith(` ${assignId}`))?.[1];
  // Without such a file the record stays empty.
  const file = db.files.get(`answers/homework/${attempt?.logId}.json`);
  const answers: Stored[] = file ? JSON.parse(file.bytes.toString()) : [];
  // An id ending in ".4" with optionId [1] becomes 4: '1'. Text goes before option ids, and
  // several texts are joined by commas, as in 'true,true,false,true'.
  return Object.fromEntries(
    answers.map(({ id, optionId, optionText }) => [
      Number(id.split('.').at(-1)),
      String(optionText ?? optionId),
    ]),
  );
};

interface ExamAnswer {
  stepId: string;
  dataOptionId?: number[];
  dataOptionText?: string[];
  imageAnswer?: string[];
}

/**
 * Parts that are missing or empty are left out and the rest is joined: option 2 with the text "x"
 * gives '2 + x'.
 */
const byQuestion = (answers: ExamAnswer[]): Record<number, string> =>
  Object.fromEntries(
    answers.map(({ stepId, dataOptionId, dataOptionText, imageAnswer }) => [
      Number(stepId.split('.').at(-1)),
      [dataOptionId, dataOptionText, imageAnswer].filter(given => given?.length).join(' + '),
    ]),
  );

const examAttempt = ({ db }: StandIn, testId: string) =>
  [...db.schoolExams].find(([key]) => key.endsWith(` ${testId}`))?.[1];

/** The same for an exam. */
export const storedExamAnswers = (standIn: StandIn, testId: string): Record<number, string> => {
  const { logId } = examAttempt(standIn, testId) ?? {};
  // The folder is named by what stands before the first dot of the test id.
  const [examId] = testId.split('.');
  const file = standIn.db.files.get(`exam/answer/${examId}/${testId}/${logId}.json`);
  return file ? byQuestion(JSON.parse(file.bytes.toString()).data) : {};
};

/** What the server was handed, if it has taken it. */
export const handedInExam = (
  standIn: StandIn,
  testId: string,
): Record<number, string> | undefined => {
  if (!examAttempt(standIn, testId)?.submitTime) return undefined;
  // The last request counts, since a hand-in may have been sent more than once. Its body is read,
  // not the answer file, so the two can be compared.
  const sent = standIn.log.to('exam/test/receive/answer', 'PUT').at(-1)?.body;
  return byQuestion((sent as { data: ExamAnswer[] }).data);
};
