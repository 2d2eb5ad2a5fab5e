/**
 * `npm run node tools/native.ts FOLDER` lets Expo write the Android and iOS projects into a
 * copy of the project, to show that the configuration and every package's native part fit. The tree
 * stays as it is.
 */
import { cpSync, existsSync, mkdirSync, readdirSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { root, run } from './lib/command.ts';

const target = resolve(process.argv[2] ?? '');
if (!process.argv[2] || existsSync(target)) {
  console.error('Name a folder that does not exist yet: npm run node tools/native.ts FOLDER');
  process.exit(2);
}

const LEFT_OUT = ['.git', '.expo', 'android', 'dist', 'ios', 'node_modules', 'screenshots'];
mkdirSync(target, { recursive: true });
for (const name of readdirSync(root)) {
  if (!LEFT_OUT.includes(name)) cpSync(join(root, name), join(target, name), { recursive: true });
}
symlinkSync(join(root, 'node_modules'), join(target, 'node_modules'));

const { code, output } = await run('expo', ['prebuild', '--no-install'], {
  cwd: target,
  env: { CI: '1', EXPO_NO_GIT_STATUS: '1' },
});
console.log(output);
const written = ['android/app/build.gradle', 'ios/Podfile'].filter(f =>
  existsSync(join(target, f)),
);
if (code !== 0 || written.length < 2) {
  console.error('The native projects were not written.');
  process.exit(1);
}
console.log(`Native projects written to ${target}`);
