import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { run } from './command.ts';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const DEBIAN = ['chromium', 'fonts-noto-core', 'fonts-noto-color-emoji'];

/** Without these a browser keeps calling its maker's services, which slows tests behind a firewall. */
export const browserFlags = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-quic',
  '--disable-sync',
  '--no-first-run',
];

/**
 * Builds call their services at their usual address; with this flag a browser finds them at another
 * port. So a running `npm start` is neither disturbed nor met.
 */
export const servicesAt = (port: number) => {
  const there = `127.0.0.1:${port}`;
  return `--host-resolver-rules=MAP localhost:4010 ${there},MAP *.localhost:4010 ${there}`;
};

function runnable(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** CHROMIUM_PATH, then a browser on the path, then one that Playwright has installed. */
export function findBrowser(): string | undefined {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = NAMES.flatMap(name => folders.map(folder => join(folder, name))).find(runnable);
  return onPath ?? [chromium.executablePath()].find(file => file && existsSync(file));
}

/** Gives a browser for the tests, installing Debian's where we may; else says what to do. */
export async function ensureBrowser(): Promise<{ path: string } | { problem: string }> {
  const found = findBrowser();
  if (found) return { path: found };
  const mayInstall = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  if (mayInstall) {
    console.log('…  installing Chromium (once)');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    const update = await run('apt-get', ['update', '-q'], { env });
    const install = await run('apt-get', ['install', '-qy', '--no-install-recommends', ...DEBIAN], {
      env,
    });
    const installed = findBrowser();
    if (installed) return { path: installed };
    return { problem: `Chromium could not be installed:\n${update.output}${install.output}` };
  }
  return {
    problem:
      'Install Chromium or Chrome (Debian: sudo apt install chromium), or set CHROMIUM_PATH to one.',
  };
}

/** For programs that can do nothing without one. */
export async function launchBrowser(...flags: string[]): Promise<Browser> {
  const found = await ensureBrowser();
  if ('path' in found) {
    return chromium.launch({ executablePath: found.path, args: [...browserFlags, ...flags] });
  }
  console.error(found.problem);
  process.exit(1);
}
