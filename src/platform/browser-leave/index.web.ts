import type { AskBeforeLeaving } from './types';

/** The app itself starts anew, perhaps in a hidden tab where nobody could answer. */
let isRestarting = false;

export const restartPage = (): void => {
  isRestarting = true;
  window.location.reload();
};

export const askBeforeLeaving: AskBeforeLeaving = () => {
  const ask = (event: Event) => {
    if (!isRestarting) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
};
