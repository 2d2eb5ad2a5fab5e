/** Browsers have no such mode. */
export const playAloud = async (): Promise<void> => {};

/**
 * A browser may refuse a sound that nobody tapped for. After a tap it takes one; those in a page that
 * we show are only heard of by its messages.
 */
export const onTap = (step: () => void) => {
  const events = ['click', 'message'] as const;
  for (const event of events) window.addEventListener(event, step, true);
  return () => {
    for (const event of events) window.removeEventListener(event, step, true);
  };
};
