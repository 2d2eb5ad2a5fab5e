/**
 * The part of `npm run bench` that drives the app: each file beside this one is a program of its
 * own, run one after another, since two at once would measure each other.
 */
import { readdirSync } from 'node:fs';
import { run } from '../lib/command.ts';

const programs = readdirSync(import.meta.dirname).filter(
  file => !['all.ts', 'app.ts'].includes(file),
);
for (const file of programs) {
  const { code } = await run('node', [`tools/bench/${file}`], { live: true });
  if (code !== 0) process.exitCode = 1;
}
