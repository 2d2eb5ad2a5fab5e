import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { test } from 'node:test';
import { root } from './lib/command.ts';

const read = (file: string) => readFileSync(`${root}${file}`, 'utf8');
const { scripts } = JSON.parse(read('package.json')) as { scripts: Record<string, string> };

test('each command of the docs works on a fresh clone: it goes through run.mjs', () => {
  const bare = Object.values(scripts)
    .flatMap(script => script.split(' && '))
    .filter(command => !/^(node tools\/run\.mjs|npm (test|run)) /.test(command));
  assert.deepEqual(bare, []);

  const unprepared = ['README.md', ...globSync('docs/*.md', { cwd: root })].flatMap(file =>
    // As a line or between backticks, perhaps with settings before it or another command.
    [...read(file).matchAll(/(?:^|`|&& )(?:\w+=\S+ )*((?:npm|npx|node|expo|tsc|jest) [^`\n]+)/gm)]
      .map(([, command = '']) => command)
      .filter(command => {
        const [, name = ''] = /^npm (?:run )?([\w-]+)/.exec(command) ?? [];
        return !scripts[name];
      })
      .map(command => `${file}: ${command}`),
  );
  assert.deepEqual(unprepared, []);
});
