import { useRef } from 'react';
import { leavesSlowly } from '../widgets/anchor';

/**
 * For steps that open a dialog when a modal closes: iOS drops one that comes before the modal has
 * gone. Close the modal, call `afterModal(step)`, and give the modal `onDismiss`.
 */
export const useAfterModal = () => {
  const waiting = useRef<() => void>(undefined);
  const onDismiss = () => {
    const step = waiting.current;
    waiting.current = undefined;
    step?.();
  };
  const afterModal = (step: () => void) => {
    waiting.current = step;
    if (!leavesSlowly) onDismiss();
  };
  return { afterModal, onDismiss };
};
