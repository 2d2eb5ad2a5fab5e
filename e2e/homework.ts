import type { Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';

/** As the card of a homework does, until the line lets it. */
export const startHomework = (page: Page, assignId: string) =>
  page.evaluate(async id => {
    const headers = {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      Authorization: `Bearer ${localStorage.getItem('@token')}`,
    };
    const address = `/main/api/school-online/assignment/start/${id}`;
    const isStarted = () =>
      fetch(address, { method: 'POST', headers }).then(
        ({ ok }) => ok,
        () => false,
      );
    while (!(await isStarted())) await new Promise(resolve => setTimeout(resolve, 200));
  }, assignId);

interface Stored {
  id: string;
  optionId?: number[];
  optionText?: string[];
}

/** What the answer file of a homework holds, by the number of the question. */
export const storedAnswers = ({ db }: StandIn, assignId: string): Record<number, string> => {
  const attempt = [...db.homework].find(([key]) => key.endsWith(` ${assignId}`))?.[1];
  const file = db.files.get(`answers/homework/${attempt?.logId}.json`);
  const answers: Stored[] = file ? JSON.parse(file.bytes.toString()) : [];
  return Object.fromEntries(
    answers.map(({ id, optionId, optionText }) => [
      Number(id.split('.').at(-1)),
      String(optionText ?? optionId),
    ]),
  );
};
