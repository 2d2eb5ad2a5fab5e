/** Safari can't tell. */
const whenIdle: (task: () => void) => void =
  window.requestIdleCallback ?? (task => setTimeout(task, 100));

/** The icons' stylesheet stands in the page switched off: no question needs it to show. */
export const fetchIcons = (): void =>
  whenIdle(() => {
    for (const link of document.querySelectorAll<HTMLLinkElement>('link[disabled]')) {
      link.disabled = false;
    }
  });
