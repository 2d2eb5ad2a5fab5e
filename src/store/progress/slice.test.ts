import { history, processReducer } from './slice';

const rows = (...timeLines: number[]) => timeLines.map(timeLine => ({ timeLine }));
const ask = (timestamp: number) => history.action({ timestamp });
const page = (...timeLines: number[]) => history.success(rows(...timeLines));

const after = (...actions: { type: string }[]) => actions.reduce(processReducer, undefined);

test.each([
  [
    'a further page adds to the history',
    [ask(0), page(9, 8), ask(8), page(7, 6)],
    [9, 8, 7, 6],
    6,
    false,
  ],
  ['an empty page ends it', [ask(0), page(9, 8), ask(8), page()], [9, 8], 0, true],
  [
    'a page that ends where the list does ends it',
    [ask(0), page(9, 8), ask(8), page(8)],
    [9, 8],
    8,
    true,
  ],
  ['a refresh begins anew', [ask(0), page(9), ask(0), page(10, 9)], [10, 9], 9, false],
  [
    'a further page that fails leaves what is there, and may be asked for again',
    [ask(0), page(9, 8), ask(8), history.failure(new Error('timeout'))],
    [9, 8],
    8,
    false,
  ],
])('%s', (_case, actions, timeLines, timeStamp, isLoadmoreEnd) => {
  expect(after(...actions)).toMatchObject({
    listProcess: rows(...timeLines),
    timeStamp,
    isLoadmoreEnd,
    isLoading: false,
  });
});
