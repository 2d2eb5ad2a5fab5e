// A browser loads the newest app by itself. The commands play an update service for the sheet.
import { offerCommands } from '../browser-commands';
import { restartPage } from '../browser-leave';
import type { Update, Updates } from './types';

export type { Update } from './types';

let mayRestart = true;
let offered: Update | null = null;
let download: { onProgress(fraction: number): void; end(error?: Error): void } | undefined;

export const {
  checkForUpdate,
  downloadUpdate,
  installUpdate,
  disallowRestart,
  allowRestart,
  restartApp,
}: Updates = {
  checkForUpdate: async () => offered,
  downloadUpdate: onProgress =>
    new Promise((resolve, reject) => {
      download = { onProgress, end: error => (error ? reject(error) : resolve()) };
    }),
  installUpdate: async () => {},
  disallowRestart: () => {
    mayRestart = false;
  },
  allowRestart: () => {
    mayRestart = true;
  },
  restartApp: async () => {
    if (mayRestart) restartPage();
  },
};

offerCommands({
  offerUpdate: (totalBytes = 0) => {
    offered = { totalBytes };
  },
  updateProgress: (fraction: number) => download?.onProgress(fraction),
  endUpdate: (error?: string) => download?.end(error ? new Error(error) : undefined),
});
