import assert from 'node:assert/strict';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { globSync, readFileSync } from 'node:fs';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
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

test('a command ends with the npm that was ended by its id', async () => {
  const program = 'console.log(process.pid); setInterval(() => {}, 1000)';
  // npm's shell passes no signal on.
  const shell = spawn('sh', ['-c', `node tools/run.mjs node -e '${program}'; true`], { cwd: root });
  const [output] = await once(shell.stdout, 'data');
  shell.kill();
  const isRunning = () => {
    try {
      return process.kill(Number(output), 0);
    } catch {
      return false;
    }
  };
  for (let tries = 0; tries < 50 && isRunning(); tries += 1) await wait(100);
  const isLeft = isRunning();
  if (isLeft) process.kill(Number(output));
  assert.equal(isLeft, false);
});
