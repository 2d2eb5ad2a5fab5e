import { type RefObject, useEffect, useRef, useState } from 'react';
import type { LoadingOverlayHandle } from './LogoLoadingOverlay';

/**
 * How a player begins: the overlay covers the first load, a question that has come gets its button
 * a moment later, and what failed can be loaded again.
 */
export const useOpening = (
  overlay: RefObject<LoadingOverlayHandle | null>,
  /** Milliseconds from a question's arrival to its button. */
  revealAfter = 400,
) => {
  const [isFirstLoad, setFirstLoad] = useState(true);
  const again = useRef<() => void>(undefined);
  const revealing = useRef<ReturnType<typeof setTimeout>>(undefined);

  const keepBack = () => clearTimeout(revealing.current);
  useEffect(() => () => clearTimeout(revealing.current), []);

  const endFirstLoad = () => {
    setFirstLoad(false);
    overlay.current?.stop();
  };

  /** What "Tải lại" does from now on. */
  const onRetry = (load: () => void) => {
    again.current = load;
  };

  return {
    isFirstLoad,
    endFirstLoad,
    onRetry,
    retry() {
      again.current?.();
    },
    /** `load` ends the first load itself, unless it fails. */
    async open(load: () => Promise<void>) {
      const start = async () => {
        setFirstLoad(true);
        overlay.current?.start();
        await load().catch(endFirstLoad);
      };
      onRetry(start);
      await start();
    },
    /** The next question may be answered at once, one that the pupil hasn't seen coming may not. */
    reveal(show: () => void, isAtOnce: boolean) {
      keepBack();
      if (isAtOnce) show();
      else revealing.current = setTimeout(show, revealAfter);
    },
    /** Another question is on its way: the last one's button comes no more. */
    keepBack,
  };
};
