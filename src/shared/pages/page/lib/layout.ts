/** Calls back whenever things may have moved: the phone was turned, or something got its size. */
export const whenMoved = (listener: () => void): void => {
  window.addEventListener('resize', listener);
  document.addEventListener('load', listener, true);
};

export const tellMoved = (): void => {
  window.dispatchEvent(new Event('resize'));
};
