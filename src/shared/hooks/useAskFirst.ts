import { useEffect, useRef, useState } from 'react';
import { alertNetwork } from '../alerts';
import { useScreenNavigation } from '../navigation/screen';
import { useLatest } from './useLatest';
import { useOnLeave } from './useOnLeave';
import { useSteady } from './useSteady';

const lists = new Set<() => void>();

/** For a sheet over the whole screen: what was tapped before may open nothing above it. */
export const forgetTaps = (): void => {
  for (const forget of lists) forget();
};

/**
 * A list may be old: what it offers to start, to go on with or to redo can have been handed in since. So
 * a tap asks the server how the work stands, and goes by the answer:
 *
 *     const { askFirst, asked } = useAskFirst();
 *     askFirst(testId, () => getInfo(testId), info => open(testId, info.status));
 *
 * `asked` names what is being asked about. The newest tap counts, until its screen is left; further
 * taps for the same `id` go by whichever reply comes first. Without an answer nothing begins, and `fail`
 * tells the pupil.
 */
export const useAskFirst = () => {
  const navigation = useScreenNavigation();
  const begin = useLatest();
  const [asked, setAsked] = useState<string>();
  const question = useRef<{ id: string; isOpen: () => boolean; waiting: number }>(undefined);
  /** For the replies that are still to come. */
  const close = () => {
    begin();
    setAsked(undefined);
  };
  // Whoever comes back has long forgotten the tap.
  useOnLeave(close);
  const forget = useSteady(close);
  useEffect(() => {
    lists.add(forget);
    return () => {
      lists.delete(forget);
    };
  }, [forget]);

  const askFirst = async <Reply>(
    id: string,
    ask: () => Promise<Reply>,
    go: (reply: Reply) => unknown,
    fail: (reason: unknown) => unknown = () => alertNetwork(),
  ): Promise<void> => {
    const last = question.current;
    const own = last?.id === id && last.isOpen() ? last : { id, isOpen: begin(), waiting: 0 };
    question.current = own;
    own.waiting += 1;
    setAsked(id);
    const asking = ask().finally(() => {
      own.waiting -= 1;
    });
    const next = await asking.then(
      reply => () => go(reply),
      // A later tap may have found the line again.
      reason => (own.waiting > 0 ? undefined : () => fail(reason)),
    );
    if (!next || !own.isOpen()) return;
    close();
    if (navigation.isFocused()) await next();
  };
  return { askFirst, asked };
};
