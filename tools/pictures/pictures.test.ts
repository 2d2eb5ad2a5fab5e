/*
 * Holds the table of pictures against the picture files under `src`, the `images` module that
 * requires them, and the names that Android would give them. It compares names alone and draws
 * nothing, so it doesn't notice a picture whose content is out of date.
 */
import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { root } from '../lib/command.ts';
import { pictures } from './table.ts';

const src = join(root, 'src');
const drawn = Object.keys(pictures);

test('the folders hold exactly the pictures of the table, in every density', () => {
  const wanted = drawn.flatMap(name =>
    name.endsWith('.svg') ? name : ['', '@2x', '@3x'].map(density => `${name}${density}.png`),
  );
  // The launcher's and the notification pictures are drawn from mark.svg beside them.
  const launcher = /appIcon\/(icon|favicon|notification|splash|adaptive-.+|mark)\.(png|svg)$/;
  const found = globSync('{asserts,modules}/**/*.{png,svg}', { cwd: src });
  // Equality works both ways: it fails for a picture not yet drawn and for a file left behind
  // after its key was removed.
  assert.deepEqual(found.filter(name => !launcher.test(name)).sort(), wanted.sort());
});

test('every key of `images` names a picture of the table', () => {
  const table = readFileSync(join(src, 'shared/images/index.ts'), 'utf8');
  const named = [...table.matchAll(/require\('@\/(.+?)\.png'\)/g)].map(([, name]) => name ?? '');
  // If the pattern stopped matching the source, the list would be empty and the next check would
  // pass without testing anything.
  assert.ok(named.length > 100);
  assert.deepEqual(
    named.filter(name => !drawn.includes(name)),
    [],
  );
});

test('no two pictures share a name once Android has simplified it', () => {
  // `a/Big-Cat` and `a/bigcat` both become `a_bigcat`, for example. The filter below then lists
  // the later one, as `indexOf` finds the first.
  const simple = drawn.map(name =>
    name
      .toLowerCase()
      .replaceAll('/', '_')
      .replace(/[^a-z0-9_]/g, ''),
  );
  assert.deepEqual(
    simple.filter((name, i) => simple.indexOf(name) !== i),
    [],
  );
});
