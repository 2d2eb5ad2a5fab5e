import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { setStatusBar } from '@/platform/status-bar';
import type { StatusBarLook } from '@/platform/status-bar/types';

/** For screens that always look the same, whatever bar their route was opened with. */
export const useStatusBar = (style: StatusBarLook['style'], background: string): void => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    // The navigator dresses the bar for the route in the same turn, but after its screens.
    const timer = setTimeout(() => setStatusBar({ style, background }));
    return () => clearTimeout(timer);
  }, [isFocused, style, background]);
};
