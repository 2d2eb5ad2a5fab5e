import type { AppStateFacility } from './types';

export type { AppActivity } from './types';

export const { getAppState, onAppStateChange, onMemoryWarning }: AppStateFacility = {
  getAppState: () => (document.visibilityState === 'hidden' ? 'background' : 'active'),
  onAppStateChange: listener => {
    const report = () => listener(getAppState());
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },
  onMemoryWarning: () => () => {},
};
