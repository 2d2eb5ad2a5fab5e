import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

/** Keeps Expo's and other tools' commands from asking, reporting home or colouring a log. */
export const quietEnv = {
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_DOTENV_LOG: '1',
  BROWSERSLIST_IGNORE_OLD_DATA: '1',
};

export type Result = { code: number; output: string; seconds: number };

type Options = { env?: Record<string, string>; cwd?: string; live?: boolean };

/** Runs a command to its end. Its output is kept, or goes straight to the terminal when `live`. */
export function run(command: string, args: string[], options: Options = {}): Promise<Result> {
  const started = Date.now();
  return new Promise(resolve => {
    const child = spawn(command, args, {
      cwd: options.cwd ?? root,
      env: { ...process.env, ...quietEnv, ...options.env },
      stdio: options.live ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const keep = (text: string) => {
      output += text;
    };
    child.stdout?.setEncoding('utf8').on('data', keep);
    child.stderr?.setEncoding('utf8').on('data', keep);
    const end = (code: number) => resolve({ code, output, seconds: (Date.now() - started) / 1000 });
    child.on('error', error => {
      output += `${command}: ${error.message}\n`;
      end(127);
    });
    child.on('close', code => end(code ?? 1));
  });
}

function isFree(port: number, host?: string): Promise<boolean> {
  return new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen({ port, host }, () => probe.close(() => resolve(true)));
  });
}

/** The first port from `first` on that nobody listens at, on any address. */
export async function freePort(first: number): Promise<number> {
  for (let port = first; port < first + 100; port++) {
    if ((await isFree(port)) && (await isFree(port, '127.0.0.1'))) return port;
  }
  throw new Error(`No free port between ${first} and ${first + 99}.`);
}
