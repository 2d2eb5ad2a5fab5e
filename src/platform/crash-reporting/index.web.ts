import type { CrashReporting, CrashSink } from './types';

export type { CrashRecord, CrashSink } from './types';

let sink: CrashSink | null = null;

export const { recordError, setCrashSink }: CrashReporting = {
  recordError: (error, name) => sink?.({ error, name }),
  setCrashSink: next => {
    sink = next;
  },
};
