import { StatusBar } from 'react-native';
import type { SetStatusBar } from './types';

// Both systems draw the app behind the bar, so its background is the screen's own.
export const setStatusBar: SetStatusBar = ({ style }) => StatusBar.setBarStyle(style);
