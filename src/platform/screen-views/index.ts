import { TurboModuleRegistry } from 'react-native';
import type { ScreenViewSink, ScreenViews } from './types';

export type { ScreenViewSink } from './types';

// Builds without the account files lack the native half, and its package fails on import then.
const sendHome: ScreenViewSink = name => {
  if (!TurboModuleRegistry.get('NativeRNFBTurboAnalytics')) return;
  const analytics: typeof import('@react-native-firebase/analytics') = require('@react-native-firebase/analytics');
  analytics.logEvent(analytics.getAnalytics(), 'screen_view', {
    screen_name: name,
    screen_class: name,
  });
};

let sink = sendHome;

export const { logScreenView, setScreenViewSink }: ScreenViews = {
  logScreenView: name => {
    try {
      sink(name);
    } catch (failure) {
      console.warn('A screen view could not be reported', failure);
    }
  },
  setScreenViewSink: next => {
    sink = next ?? sendHome;
  },
};
