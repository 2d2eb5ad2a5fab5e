// Only browser variants import this file.

/** The app itself starts anew, perhaps in a hidden tab where nobody could answer. */
let isRestarting = false;

export const restartPage = (): void => {
  isRestarting = true;
  window.location.reload();
};

/** The browser asks the pupil before the page is left. Returns the function that ends it. */
export const askBeforeLeaving = (): (() => void) => {
  const ask = (event: Event) => {
    if (!isRestarting) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
};
