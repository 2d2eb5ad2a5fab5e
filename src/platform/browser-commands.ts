// Only browser variants import this file.

/**
 * Lets tests, and people at the console, do what no browser receives from outside:
 * `__velmora.openLink('https://…')`. Builds with services of their own don't have it.
 */
export const offerCommands = (commands: Record<string, (...args: never[]) => unknown>): void => {
  if (process.env.EXPO_PUBLIC_API_BASE) return;
  const page = globalThis as { __velmora?: object };
  page.__velmora = { ...page.__velmora, ...commands };
};
