// `node tools/run.mjs COMMAND …` sees that packages and Node are those that the project needs, then
// runs the command. Every npm script goes through it, on whatever Node the machine has, often with
// nothing installed yet: plain JavaScript, Node's own modules only.
import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const bin = join(root, 'node_modules', '.bin');
// The first Node that runs TypeScript files as they stand; Expo is content with a little less.
const OLDEST_NODE = [22, 18];

const env = { ...process.env, PATH: `${bin}${delimiter}${process.env.PATH ?? ''}` };

function packagesOf(file) {
  try {
    return JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  } catch {
    return undefined;
  }
}

/** Compares the lock file with npm's own record of what it last installed. */
function installedAsLocked() {
  const wanted = packagesOf('package-lock.json');
  const installed = packagesOf('node_modules/.package-lock.json');
  if (!wanted || !installed) return false;
  return Object.entries(wanted).every(([path, { version, optional, link }]) => {
    if (path === '' || link) return true;
    return installed[path] ? installed[path].version === version : Boolean(optional);
  });
}

function npm(args, cwd = root) {
  // `npm run` names the npm that is running, so that a second one on the path is not taken.
  const self = process.env.npm_execpath;
  const [command, first] = self?.endsWith('.js') ? [process.execPath, [self]] : ['npm', []];
  return spawnSync(command, [...first, ...args], { cwd, env: process.env, stdio: 'inherit' });
}

function nodeVersion() {
  try {
    return execFileSync('node', ['-p', 'process.versions.node'], { env, encoding: 'utf8' }).trim();
  } catch {
    return '0.0.0';
  }
}

function newEnough(version) {
  const [major = 0, minor = 0] = version.split('.').map(Number);
  return major > OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor >= OLDEST_NODE[1]);
}

function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

if (!installedAsLocked()) {
  const started = Date.now();
  const again = existsSync(join(root, 'node_modules'));
  console.log(
    again
      ? 'Packages have changed: installing them again …'
      : 'Installing packages (once, a minute or two) …',
  );
  const quiet = ['--no-audit', '--no-fund', '--loglevel=error'];
  // Only what is missing, if that is enough: everything anew takes minutes.
  if (again) npm(['install', '--no-save', '--ignore-scripts', '--include=dev', ...quiet]);
  if (!installedAsLocked() && npm(['ci', '--include=dev', ...quiet]).status !== 0) {
    stop('Packages could not be installed: see npm’s words above, then run the command again.');
  }
  console.log(`Packages are in place (${Math.round((Date.now() - started) / 1000)} s).`);
}

// `npm run` starts this with the Node that the command gets: no need to ask it.
if (!newEnough(process.versions.node) && !newEnough(nodeVersion())) {
  // npm may have been told to run no install scripts; the `node` package needs its own.
  const home = join(root, 'node_modules', 'node');
  if (existsSync(home)) {
    console.log('Fetching a Node that is new enough …');
    spawnSync(process.execPath, ['installArchSpecificPackage.js'], {
      cwd: home,
      env: { ...process.env, npm_config_ignore_scripts: 'false' },
      stdio: 'ignore',
    });
    npm(['rebuild', 'node', '--ignore-scripts', '--loglevel=error']);
  }
  const version = nodeVersion();
  if (!newEnough(version)) {
    stop(
      `Node ${OLDEST_NODE.join('.')} or later is needed, this is ${version}: install it from nodejs.org.`,
    );
  }
}

const [command, ...args] = process.argv.slice(2);
const child = spawn(command, args, { env, stdio: 'inherit' });
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
// npm's shell dies of a signal without passing it on.
const parent = process.ppid;
setInterval(() => {
  if (process.ppid !== parent) child.kill();
}, 1000).unref();
child.on('error', error => stop(error.message));
child.on('exit', code => process.exit(code ?? 1));
