import { decide } from './decide';
import type { StoredAnswer } from './merge';

/** One text a gap, separated by "|", and the time that the file tells. */
const answer = (texts: string, timeUpdate?: number): StoredAnswer => ({
  stepId: 5,
  dataOptionText: texts.split('|'),
  ...(timeUpdate && { timeUpdate }),
});

const [cat, dog, cow] = [answer('cat'), answer('dog'), answer('cow')];
/** "dog" was given here at 10, upon "cat", and hasn't been stored. */
const waiting = { answer: dog, time: 10, over: [cat] };
const stored = { answer: answer('dog', 10), time: 10 };

test.each([
  ['ours has arrived', { mine: waiting, theirs: dog }, { counts: dog }],
  ['ours is still to come', { mine: waiting, theirs: cat }, { counts: dog, over: cat }],
  [
    'an old list came late',
    { mine: waiting, theirs: cow, strays: [cow] },
    { counts: dog, over: cow },
  ],
  [
    'another device was later',
    { mine: waiting, theirs: answer('cow', 11) },
    { counts: answer('cow', 11), lost: dog },
  ],
  [
    'another device was earlier',
    { mine: waiting, theirs: answer('cow', 9), isTimed: true },
    { counts: answer('dog', 10), over: answer('cow', 9), lost: answer('cow', 9) },
  ],
  [
    'only the file tells: later',
    { mine: waiting, theirs: cow, written: 11 },
    { counts: cow, lost: dog },
  ],
  [
    'only the file tells: earlier',
    { mine: waiting, theirs: cow, written: 9 },
    { counts: dog, over: cow, lost: cow },
  ],
  ['nothing tells', { mine: waiting, theirs: cow }, { counts: cow, lost: dog }],
  [
    'ours was given before the file could be read',
    { mine: { ...waiting, over: [] }, theirs: cow, written: 11, isNewest: true },
    { counts: dog, over: cow, lost: cow },
  ],
  [
    'each device filled a gap',
    {
      mine: { ...waiting, answer: answer('cat|dog|'), over: [answer('cat||')] },
      theirs: answer('cat||cow'),
    },
    { counts: answer('cat|dog|cow'), over: answer('cat||cow'), lost: answer('cat|dog|') },
  ],
  ['ours had arrived, and was replaced', { mine: stored, theirs: cow }, { counts: cow }],
  [
    'ours had arrived, and an older one came back',
    { mine: stored, theirs: answer('cow', 9) },
    { counts: answer('dog', 10), over: answer('cow', 9) },
  ],
  [
    'ours had arrived, and a first answer came back',
    { mine: stored, theirs: cow, isTimed: true },
    { counts: answer('dog', 10), over: cow },
  ],
])('%s', (_name, conflict, { counts, lost, over }: Record<string, StoredAnswer>) => {
  const decision = decide<StoredAnswer>(conflict);
  expect([decision.counts, decision.lost]).toEqual([counts, lost]);
  // Whatever has to be written is kept here with what it replaces.
  if (over) expect(decision.mine).toEqual({ answer: counts, time: 10, over: [over] });
});
