import { useSyncExternalStore } from 'react';
import { Platform, StatusBar } from 'react-native';
import type { SetStatusBar, StatusBarLook, UseScreenBarStyle } from './types';

let current: StatusBarLook['style'] | undefined;
const watchers = new Set<() => void>();

// Both systems draw the app behind the bar, so its background is the screen's own.
export const setStatusBar: SetStatusBar = ({ style }) => {
  StatusBar.setBarStyle(style);
  current = style;
  for (const watcher of watchers) watcher();
};

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
};

export const useScreenBarStyle: UseScreenBarStyle = () => {
  const style = useSyncExternalStore(watch, () => current);
  if (Platform.OS !== 'ios' || !style) return undefined;
  return style === 'light-content' ? 'light' : 'dark';
};
