import { TurboModuleRegistry } from 'react-native';
import type { CrashReporting, CrashSink } from './types';

export type { CrashRecord, CrashSink } from './types';

// Builds without the account files lack the native half, and its package fails on import then.
const sendHome: CrashSink = ({ error, name }) => {
  if (!TurboModuleRegistry.get('NativeRNFBTurboCrashlytics')) return;
  const crashlytics: typeof import('@react-native-firebase/crashlytics') = require('@react-native-firebase/crashlytics');
  const known = error instanceof Error ? error : new Error(String(error));
  crashlytics.recordError(crashlytics.getCrashlytics(), known, name);
};

let sink = sendHome;

export const { recordError, setCrashSink }: CrashReporting = {
  recordError: (error, name) => {
    try {
      sink({ error, name });
    } catch (failure) {
      console.warn('An error could not be reported', failure);
    }
  },
  setCrashSink: next => {
    sink = next ?? sendHome;
  },
};
