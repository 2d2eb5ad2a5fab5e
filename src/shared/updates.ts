import { keepAwake, letSleep } from '@/platform/keep-awake';
import { allowRestart, downloadUpdate, installUpdate, restartApp } from '@/platform/updates';

const REASON = 'update';

/** Brings a newer app, which runs after a restart. Reports fractions from 0 to 1. */
export const fetchUpdate = async (onProgress: (fraction: number) => void): Promise<void> => {
  await keepAwake(REASON);
  try {
    await downloadUpdate(onProgress);
    await installUpdate();
  } finally {
    await letSleep(REASON);
  }
};

let flush: () => Promise<unknown> = async () => {};
/** The store says how to write what still waits. */
export const provideFlush = (newFlush: typeof flush): void => {
  flush = newFlush;
};

/** The running script ends without notice: answers that still wait to be written go first. */
export const restartWithUpdate = async (): Promise<void> => {
  await flush().catch(() => undefined);
  allowRestart();
  await restartApp();
};
