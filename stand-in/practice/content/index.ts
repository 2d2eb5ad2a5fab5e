/** Sample questions of all subjects by the subjects' codes. */
import type { Topics } from './ask.ts';
import { biology } from './biology.ts';
import { chemistry } from './chemistry.ts';
import { civics } from './civics.ts';
import { computing } from './computing.ts';
import { english } from './english.ts';
import { geography } from './geography.ts';
import { history } from './history.ts';
import { literature } from './literature.ts';
import { maths } from './maths.ts';
import { physics } from './physics.ts';

/**
 * The keys are the subject codes callers look up, matched exactly and in upper case, so `toan`
 * finds nothing while `TOAN` gives the maths topics. The value type includes `undefined` because
 * any string is accepted as a key: under strict checking, a caller must deal with a code that has
 * no entry before reading its topics. A new subject needs both an import and an entry here.
 */
export const content: Record<string, Topics | undefined> = {
  TOAN: maths,
  VATLY: physics,
  HOAHOC: chemistry,
  NGUVAN: literature,
  TIENGANH: english,
  SINH: biology,
  LICHSU: history,
  DIALY: geography,
  GDCD: civics,
  TINHOC: computing,
};
