/** `npm start`: the stand-in services and the app in the browser, until Ctrl+C. */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { sampleAccounts } from '../stand-in/account/accounts.ts';
import { startStandIn } from '../stand-in/server.ts';
import { freePort, quietEnv, root, run } from './lib/command.ts';
import { openInBrowser } from './lib/open.ts';

// Where a build without settings of its own looks for its services.
const SERVICES_PORT = 4010;
const NOISE =
  /^\s*$|^\s+at .*(node_modules|node:|<anonymous>)|^Starting |^Using src|React DevTools|^Waiting on |^Logs for your project|^(Web )?Bundl|Bundled \d+ms|^› |^The following packages should be updated/;

async function startServices(): Promise<() => Promise<void>> {
  try {
    // Sample lectures set their formulas with the pages' library.
    const staticDir = join(root, 'public');
    const standIn = await startStandIn({ port: SERVICES_PORT, quiet: true, staticDir });
    return standIn.close;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  }
  const other = await fetch(`http://localhost:${SERVICES_PORT}/__stand-in/faults`).catch(
    () => null,
  );
  if (!other?.ok) {
    console.error(
      `Cổng ${SERVICES_PORT} đang bận · Port ${SERVICES_PORT} is taken by another program: end it and try again.`,
    );
    process.exit(1);
  }
  return async () => {};
}

if (process.argv.includes('--help')) {
  console.log(`
  npm start runs the app in a browser, with sample accounts and services of our own, until Ctrl+C.

  It takes its options from variables, as in: BROWSER=none npm start
    BROWSER=none              opens no browser
    EXPO_PUBLIC_OPEN_EXAM=1   school exams open in the app
    EXPO_PUBLIC_…             all other settings: see src/shared/settings.ts
`);
  process.exit();
}

const pages = ['tools/page/build.ts'];
const firstPages = await run('node', pages);
if (firstPages.output) console.log(firstPages.output);
const pageBuilder = spawn('node', [...pages, '--watch'], { cwd: root, stdio: 'inherit' });

const stopServices = await startServices();
const port = await freePort(8081);
const address = `http://localhost:${port}`;
console.log('Đang dựng ứng dụng, lần đầu mất khoảng nửa phút … · Building the app …');

const expo = spawn('expo', ['start', '--port', String(port)], {
  cwd: root,
  // Headless: else Expo fetches a desktop debugger in the background.
  env: { ...process.env, ...quietEnv, EXPO_UNSTABLE_HEADLESS: '1' },
  stdio: ['ignore', 'pipe', 'pipe'],
});
for (const stream of [expo.stdout, expo.stderr]) {
  let rest = '';
  stream.setEncoding('utf8').on('data', (text: string) => {
    const lines = (rest + text).split('\n');
    rest = lines.pop() ?? '';
    for (const line of lines) if (!NOISE.test(line)) console.log(line);
  });
}

let stopping = false;
async function stop(code: number): Promise<void> {
  if (stopping) return;
  stopping = true;
  pageBuilder.kill();
  const gone = new Promise(resolve => expo.once('exit', resolve));
  if (expo.exitCode === null && expo.kill()) await Promise.race([gone, wait(3000)]);
  if (expo.exitCode === null) expo.kill('SIGKILL');
  await stopServices();
  process.exit(code);
}
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));
process.on('SIGHUP', () => stop(0));
expo.on('error', error => console.error(error.message));
expo.on('close', code => stop(code || 1));

/** The page's own script: asking for it makes Metro build it. True when it came whole. */
async function buildOnce(): Promise<boolean> {
  for (;;) {
    const page = await fetch(address)
      .then(reply => (reply.ok ? reply.text() : ''))
      .catch(() => '');
    const source = /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
    if (source) {
      const script = await fetch(new URL(source, address));
      await script.arrayBuffer();
      return script.ok;
    }
    await wait(200);
  }
}

const built = await buildOnce().catch(() => false);
if (!stopping) {
  const accounts = sampleAccounts.map(
    ({ userName, password, purpose }) =>
      `    ${userName.padEnd(10)}${password.padEnd(10)}${purpose}`,
  );
  const state = built
    ? 'Velmora đang chạy · Velmora is running'
    : 'Mã nguồn có lỗi, xem ở trên · The code has a fault, see above; mend it and reload';
  console.log(`
  ${state}
  ${address}

  Tài khoản mẫu · Sample accounts
${accounts.join('\n')}

  Ctrl+C để dừng · to stop
`);
  if (built) openInBrowser(address);
}
