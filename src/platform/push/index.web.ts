import { getAppState } from '../app-state';
import { offerCommands } from '../browser-commands';
import type { PressedFrom, PushMessage, PushMessages } from './types';

export type { PressedFrom, PushMessage } from './types';

type Press = Parameters<PushMessages['onNotificationPress']>[0];

const open = new Set<(message: PushMessage) => void>();
const background = new Set<(message: PushMessage) => void>();
const presses = new Set<Press>();

const listenIn =
  <Listener>(listeners: Set<Listener>) =>
  (listener: Listener) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  };

export const {
  registerForPush,
  onPushMessage,
  onBackgroundMessage,
  onNotificationPress,
  showNotification,
}: PushMessages = {
  registerForPush: async () => null,
  onPushMessage: listenIn(open),
  onBackgroundMessage: listenIn(background),
  onNotificationPress: listenIn(presses),
  showNotification: async () => {},
};

offerCommands({
  push: (message: PushMessage) => {
    for (const listener of getAppState() === 'active' ? open : background) listener(message);
  },
  pressNotification: (data: PushMessage['data'], from: PressedFrom = 'foreground') => {
    for (const listener of presses) listener(data, from);
  },
});
