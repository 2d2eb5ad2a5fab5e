import { useEffect, useState } from 'react';
import { useLatest } from './useLatest';
import { useSteady } from './useSteady';

type LoadState = 'waiting' | 'failed' | 'shown';

interface Held<Data> {
  key: string;
  state: LoadState;
  /** There once `state` is "shown". It stays in sight while it is asked for anew, and if that fails. */
  data?: Data;
  /** A request is under way, the first one or another. */
  isBusy: boolean;
}

/** Holds what was loaded for `key`, and never shows it under another one. */
const useHeld = <Data>(key: string | undefined) => {
  const begin = useLatest();
  const [held, setHeld] = useState<Held<Data>>();

  const run = async (ask: (key: string, isWanted: () => boolean) => Promise<Data>) => {
    const isWanted = begin();
    if (key === undefined) {
      setHeld(undefined);
      return;
    }
    const orKeep = (state: 'waiting' | 'failed') => (before: Held<Data> | undefined) => {
      const isBusy = state === 'waiting';
      return before?.key === key && before.state === 'shown'
        ? { ...before, isBusy }
        : { key, state, isBusy };
    };
    setHeld(orKeep('waiting'));
    try {
      const data = await ask(key, isWanted);
      if (isWanted()) setHeld({ key, state: 'shown', data, isBusy: false });
    } catch {
      if (isWanted()) setHeld(orKeep('failed'));
    }
  };

  const { state, data, isBusy } =
    held && held.key === key
      ? held
      : { state: 'waiting' as const, data: undefined, isBusy: key !== undefined };
  return { state, data, isBusy, run };
};

/**
 * Loads what `key` names, and tells how that goes:
 *
 *     const { state, data, reload } = useLoaded(subjectId, getChapters);
 *
 * It asks again for another key, and for another `occasion` such as a renewed list; without a key it
 * asks nothing and waits. `isReload`: something of this key is in sight already.
 */
export const useLoaded = <Data>(
  key: string | undefined,
  ask: (key: string, isReload: boolean) => Promise<Data>,
  occasion?: unknown,
) => {
  const { run, ...loaded } = useHeld<Data>(key);
  const reload = useSteady(() => void run(newest => ask(newest, loaded.state === 'shown')));
  // biome-ignore lint/correctness/useExhaustiveDependencies: these two are what it asks anew for.
  useEffect(reload, [reload, key, occasion]);
  return { ...loaded, reload };
};

interface Pages<Row> {
  rows: readonly Row[];
  /** How many have arrived. */
  count: number;
  hasMore: boolean;
}

/**
 * The same for a list that comes in pages, counted from 0. A page with fewer than `size` rows is the
 * last one; a server without a page size may tell it for each page. `reload` brings as many pages as
 * are shown.
 */
export const useLoadedPages = <Row>(
  key: string | undefined,
  askPage: (page: number) => Promise<readonly Row[]>,
  size: number | ((page: number) => number),
  occasion?: unknown,
) => {
  const { run, data, ...loaded } = useHeld<Pages<Row>>(key);
  const nothing: Pages<Row> = { rows: [], count: 0, hasMore: true };
  const shown = data ?? nothing;

  const load = (before: Pages<Row>, count: number) =>
    void run(async (_key, isWanted) => {
      let pages = before;
      while (pages.count < count && pages.hasMore && isWanted()) {
        const page = await askPage(pages.count);
        pages = {
          // A gap that a service left in it would end the screen.
          rows: [...pages.rows, ...page.filter(row => row != null)],
          count: pages.count + 1,
          hasMore: page.length >= (typeof size === 'number' ? size : size(pages.count)),
        };
      }
      return pages;
    });
  const reload = useSteady(() => load(nothing, Math.max(1, shown.count)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: these two are what it asks anew for.
  useEffect(reload, [reload, key, occasion]);

  return {
    ...loaded,
    rows: shown.rows,
    hasMore: shown.hasMore,
    reload,
    loadMore: () => load(shown, shown.count + 1),
  };
};
