import type { Page } from '@playwright/test';
import type { StandIn } from '../stand-in/server.ts';

/** Tests by the lesson codes that open them; the first asks every kind of question. */
export const MOCK_TESTS = { THI9: 'thi-thu-vao-10-TOAN', 'THI9-2': 'thi-thu-vao-10-NGUVAN' };
export type MockCode = keyof typeof MOCK_TESTS;

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

const PATIENT = { timeout: 8_000 };

/** From a tab, by a code of a workbook: to the card of the test. */
export const openCard = async (page: Page, code: MockCode) => {
  await button(page, 'Nhập mã bài học').first().click(PATIENT);
  await page.getByLabel('Mã bài học', { exact: true }).fill(code, PATIENT);
  await button(page, 'Vào học').click(PATIENT);
};

/** As if the attempt had begun earlier. The player must be opened again for it. */
export const beginEarlier = (page: Page, code: MockCode, minutes: number) =>
  page.evaluate(
    ([start, earlier]) => {
      for (const key of Object.keys(localStorage).filter(name => name.startsWith(start)))
        localStorage.setItem(key, String(Number(localStorage.getItem(key)) - earlier));
    },
    [`Competition_${MOCK_TESTS[code]}`, minutes * 60_000] as const,
  );

/** What the server was handed, by the number of the question. */
export const handedInMock = (
  { db }: StandIn,
  code: MockCode,
): Record<number, string> | undefined => {
  const attempts = [...db.examAttempts].filter(([key]) => key.endsWith(` ${MOCK_TESTS[code]}`));
  const answers = attempts.find(([, attempt]) => attempt.answers)?.[1].answers;
  return (
    answers &&
    Object.fromEntries(
      answers.map(({ stepId, dataOptionId, dataOptionText, imageAnswer }) => [
        Number(String(stepId).split('.').at(-1)),
        [dataOptionId, dataOptionText, imageAnswer?.map(() => 'photo')]
          .filter(given => given?.length)
          .join(' + '),
      ]),
    )
  );
};
