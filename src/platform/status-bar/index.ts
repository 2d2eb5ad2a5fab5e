import { useSyncExternalStore } from 'react';
import { Platform, StatusBar } from 'react-native';
import { watched } from '../watched';
import type { SetStatusBar, StatusBarLook, UseScreenBarStyle } from './types';

const current = watched<StatusBarLook['style'] | undefined>(undefined);

// Both systems draw the app behind the bar, so its background is the screen's own.
export const setStatusBar: SetStatusBar = ({ style }) => {
  StatusBar.setBarStyle(style);
  current.set(style);
};

export const useScreenBarStyle: UseScreenBarStyle = () => {
  const style = useSyncExternalStore(current.watch, current.get);
  if (Platform.OS !== 'ios' || !style) return undefined;
  return style === 'light-content' ? 'light' : 'dark';
};
