/** A value outside the components, which draw it by `useSyncExternalStore(held.watch, held.get)`. */
export const watched = <Value>(value: Value) => {
  const watchers = new Set<() => void>();
  return {
    get: () => value,
    set(next: Value) {
      value = next;
      for (const watcher of watchers) watcher();
    },
    watch(watcher: () => void) {
      watchers.add(watcher);
      return () => void watchers.delete(watcher);
    },
  };
};
