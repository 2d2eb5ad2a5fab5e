import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
} from 'expo-updates';
import type { Updates } from './types';

export type { Update } from './types';

let mayRestart = true;

/** The app configuration's `extra` travels with each update. */
const sizeOf = (manifest: unknown): number => {
  const known = manifest as
    | { extra?: { expoClient?: { extra?: { updateBytes?: unknown } } } }
    | undefined;
  return Number(known?.extra?.expoClient?.extra?.updateBytes) || 0;
};

export const {
  checkForUpdate,
  downloadUpdate,
  installUpdate,
  disallowRestart,
  allowRestart,
  restartApp,
}: Updates = {
  checkForUpdate: async () => {
    if (!isEnabled) return null;
    const { isAvailable, isRollBackToEmbedded, manifest } = await checkForUpdateAsync();
    return isAvailable || isRollBackToEmbedded ? { totalBytes: sizeOf(manifest) } : null;
  },
  downloadUpdate: async onProgress => {
    const progress = addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading) onProgress(context.downloadProgress);
    });
    try {
      await fetchUpdateAsync();
      onProgress(1);
    } finally {
      progress.remove();
    }
  },
  // What has been downloaded runs at the next start by itself.
  installUpdate: async () => {},
  disallowRestart: () => {
    mayRestart = false;
  },
  allowRestart: () => {
    mayRestart = true;
  },
  restartApp: async () => {
    if (mayRestart) await reloadAsync();
  },
};
