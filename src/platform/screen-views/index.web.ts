import type { ScreenViewSink, ScreenViews } from './types';

export type { ScreenViewSink } from './types';

let sink: ScreenViewSink | null = null;

export const { logScreenView, setScreenViewSink } = {
  logScreenView: name => sink?.(name),
  setScreenViewSink: next => {
    sink = next;
  },
} satisfies ScreenViews;
