import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

/** What its player opens it with; most have no use for the practice's id. */
export type ExitModalHandle = { show(problemId: string): void };

/** A modal that leads out of its player. */
export const useExit = () => {
  const navigation = useNavigation();
  const [visible, setVisible] = useState(false);
  const isOpen = useRef(false);

  const set = (open: boolean) => {
    isOpen.current = open;
    setVisible(open);
  };
  /**
   * Closes, then goes on. A second tap while the modal fades does nothing: it would leave one
   * screen too many.
   */
  const closeThen = (next: () => void) => {
    if (!isOpen.current) return;
    set(false);
    next();
  };
  return {
    visible,
    show: () => set(true),
    close: () => set(false),
    closeThen,
    leave: () => closeThen(() => navigation.goBack()),
  };
};

/** These modals are left by their buttons alone: the system's back key does nothing. */
export const stay = () => {};
