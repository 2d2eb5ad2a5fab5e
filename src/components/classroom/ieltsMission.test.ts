/*
 * Runs describeIelts against a fixed clock and compares the texts, figures and colours it returns.
 * The helpers build assignments that differ from a running, unmarked one only in what a case
 * names. Expected colours come from the same theme function the code calls, so the cases check
 * which status colour is picked and not its value.
 */
import { getIeltsStatusColor } from '@/shared/theme/ielts';
import type { IeltsAssignment } from '@/store/ielts/types';
import { describeIelts, NEUTRAL } from './ieltsMission';

/**
 * Lies inside the default span of 0 to 2000, so a case is overdue or early only if it passes its
 * own times.
 */
const NOW = 1000;
type Info = Partial<IeltsAssignment['info']>;
const assignment = (info: Info, startTime = 0, endTime = 2000): IeltsAssignment => ({
  _id: 'a',
  typeMission: 0,
  startTime,
  endTime,
  info: { configId: 'c', groupId: 'g', name: 'n', status: 0, ...info },
});
const sections = [
  { totalCorrect: 10, totalQuestion: 20 },
  { totalCorrect: 5, totalQuestion: 20 },
];
const green = getIeltsStatusColor(2);

const red = getIeltsStatusColor(0);
/**
 * An undefined time falls through to the defaults of `assignment`, and `info` is spread last so
 * that it can replace the practice type.
 */
const practice = (info: Info, startTime?: number, endTime?: number) =>
  assignment({ typePractice: 2, ...info }, startTime, endTime);

/** Kind, state, result with the colour of its figures. */
test.each([
  ['a new mock test', assignment({}), [' Mock test', 'New']],
  ['a practice', practice({}), ['Practice - Reading', 'New', undefined, red]],
  [
    'a marked mock test',
    assignment({ status: 2, sections }),
    [' Mock test', 'Completed', '  15/40', green],
  ],
  [
    'one that ended',
    assignment({ status: 1, sections }, 0, 900),
    [' Mock test', 'Overdue', '  15/40', NEUTRAL],
  ],
  ['one that comes', practice({}, 1500), ['Practice - Reading', 'Not yet start', undefined, red]],
  [
    'one that was done in time',
    practice({ status: 2, totalCorrect: 3, totalQuestion: 0 }, 0, 900),
    ['Practice - Reading', 'Completed', ' 3/0', green],
  ],
  ['unknown codes', assignment({ status: 9, typePractice: 8 }), ['Practice - ']],
])('%s', (_name, given, [kind, state, figures, color]) => {
  const told = describeIelts(given, NOW);
  expect([told.kind, told.state.text]).toEqual([kind, state]);
  // A short row leaves its last names undefined, which here means that no figures or colour are
  // expected.
  expect([told.result?.figures, told.result?.color]).toEqual([figures, color]);
});

test('only what is done and still runs may be done again', () => {
  const may = (status: number, end: number) =>
    describeIelts(assignment({ status }, 0, end), NOW).mayRepeat;
  expect([may(2, 2000), may(2, 900), may(1, 2000)]).toEqual([true, false, false]);
});
