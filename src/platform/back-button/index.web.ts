import { offerCommands } from '../browser-commands';
import type { BackButton, BackListener } from './types';

const listeners: BackListener[] = [];

// A browser has no such button; its own "back" belongs to the tab's history.
offerCommands({
  pressBack: () => {
    [...listeners].reverse().some(listener => listener() !== false);
  },
});

export const { onBackPress, exitApp }: BackButton = {
  onBackPress: listener => {
    const own: BackListener = () => listener();
    listeners.push(own);
    return () => {
      const place = listeners.indexOf(own);
      if (place >= 0) listeners.splice(place, 1);
    };
  },
  exitApp: () => {},
};
