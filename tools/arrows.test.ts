/*
 * Tries the import rules on short pieces of code, without reading any real source file. One table
 * holds imports that must pass, the other those that must be refused, each with a pattern for its
 * reason. Both go through `complaints`, where the file path decides which rules apply, so the
 * files named need not exist.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { complaints } from './arrows.ts';

/**
 * Among the cases are the exceptions: types from the store, a test that imports app, and imports
 * that stand only in a comment or a string.
 */
const allowed: [file: string, code: string][] = [
  ['app/App.tsx', "import { Home } from '@/components/home/Home';"],
  ['app/App.tsx', "import { Player } from '@/modules';"],
  ['components/home/Home.tsx', "import { Row } from './parts/Row';"],
  ['modules/players/test/Page.tsx', "import { renderHtml } from '../../question-page';"],
  ['components/home/Home.tsx', "import { HomeHeader } from '../common/header/HomeHeader';"],
  ['components/home/Home.tsx', "import { View, Text } from 'react-native';"],
  ['components/home/Home.tsx', "import logo from '@/asserts/logo.png';"],
  ['shared/hooks/useUser.ts', "import type { RootState } from '@/store/types';"],
  ['shared/hooks/useUser.ts', "import { type RootState } from '@/store/types';"],
  ['platform/alert/index.ts', "import { Alert } from 'react-native';"],
  ['store/auth/slice.test.ts', "import { makeStore } from '@/app/store';"],
  ['shared/text.ts', "// import { x } from '@/app/store';\nconst a = \"from '@/app/x'\";"],
];

/**
 * The last case renames `Platform` to `P`, and the reason must still give the exported name.
 */
const refused: [file: string, code: string, reason: RegExp][] = [
  ['store/auth/slice.ts', "import { makeStore } from '../../app/store';", /nothing imports app/],
  ['shared/text.ts', "export { a } from '@/store/auth/slice';", /shared\/ may not import store/],
  [
    'platform/x/index.ts',
    "const a = require('@/shared/text');",
    /platform\/ may not import shared/,
  ],
  [
    'components/home/Home.tsx',
    "import { B } from '../bank/B';",
    /may not reach into components\/bank/,
  ],
  [
    'components/common/header/HomeHeader.tsx',
    "import { B } from '@/components/home/B';",
    /components\/common\/ may not import components/,
  ],
  ['components/home/Home.tsx', "import('@/modules/players/x');", /only through an index/],
  ['modules/players/a.ts', "import { B } from '../question-page/html';", /only through an index/],
  ['store/auth/api.ts', "import * as Store from 'expo-secure-store';", /only platform/],
  ['shared/text.ts', "import Pdf from 'react-native-pdf';", /only platform/],
  ['shared/text.ts', "import { View, Platform as P } from 'react-native';", /import Platform from/],
];

test('imports along the arrows pass', () => {
  // The code is passed as the message, so a failure shows which case it was.
  for (const [file, code] of allowed) assert.deepEqual(complaints(file, code), [], code);
});

test('imports against the arrows are named with their line', () => {
  for (const [file, code, reason] of refused) {
    const [first = '', ...more] = complaints(file, `\n${code}`);
    assert.match(first, reason);
    assert.ok(first.startsWith(`src/${file}:2: `), first);
    // One bad import must give one complaint, even where several rules could apply.
    assert.equal(more.length, 0);
  }
});
