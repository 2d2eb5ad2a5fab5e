import { spawn } from 'node:child_process';

/** Opens the address in the person's browser; does nothing where there is no screen for one. */
export function openInBrowser(address: string): boolean {
  const { BROWSER, CI, DISPLAY, WAYLAND_DISPLAY } = process.env;
  if (BROWSER === 'none' || CI) return false;
  let command = BROWSER || 'xdg-open';
  if (process.platform === 'darwin') command = 'open';
  else if (process.platform === 'win32') command = 'explorer';
  else if (!DISPLAY && !WAYLAND_DISPLAY) return false;
  const child = spawn(command, [address], { stdio: 'ignore', detached: true });
  // The address stands in the terminal too, so a browser that can't be opened is no failure.
  child.on('error', () => {});
  child.unref();
  return true;
}
