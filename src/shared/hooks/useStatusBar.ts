import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { StatusBarLook } from '@/platform/status-bar/types';
import { claimStatusBar } from '../statusBar';

/** For screens that always look the same, whatever bar their route was opened with. */
export const useStatusBar = (style: StatusBarLook['style'], background: string): void => {
  const isFocused = useIsFocused();
  useEffect(
    () => (isFocused ? claimStatusBar({ style, background }) : undefined),
    [isFocused, style, background],
  );
};
