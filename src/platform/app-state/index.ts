import { AppState } from 'react-native';
import type { AppActivity, AppStateFacility } from './types';

export type { AppActivity } from './types';

// 'unknown' comes before the first native report, 'extension' never in an app of ours.
const toActivity = (state: string | null | undefined): AppActivity =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const { getAppState, onAppStateChange, onMemoryWarning }: AppStateFacility = {
  getAppState: () => toActivity(AppState.currentState),
  onAppStateChange: listener => {
    const subscription = AppState.addEventListener('change', state => listener(toActivity(state)));
    return () => subscription.remove();
  },
  onMemoryWarning: listener => {
    const subscription = AppState.addEventListener('memoryWarning', listener);
    return () => subscription.remove();
  },
};
