import type { AppActivity } from './types';

let state: AppActivity = 'active';
const listeners = new Set<(state: AppActivity) => void>();

/** Stands in for the platform's module: `jest.mock('@/platform/app-state', () => require('@/platform/app-state/fake'))`. */
export const getAppState = () => state;
export const onAppStateChange = (listener: (state: AppActivity) => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const warned = new Set<() => void>();
export const onMemoryWarning = (listener: () => void) => {
  warned.add(listener);
  return () => {
    warned.delete(listener);
  };
};
export const warnOfMemory = (): void => {
  for (const listener of warned) listener();
};

export const become = (next: AppActivity): void => {
  state = next;
  for (const listener of listeners) listener(next);
};
