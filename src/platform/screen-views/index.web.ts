import type { ScreenViewSink, ScreenViews } from './types';

export type { ScreenViewSink } from './types';

let sink: ScreenViewSink | null = null;

export const { logScreenView, setScreenViewSink }: ScreenViews = {
  logScreenView: name => sink?.(name),
  setScreenViewSink: next => {
    sink = next;
  },
};
