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

export const become = (next: AppActivity): void => {
  state = next;
  for (const listener of listeners) listener(next);
};
