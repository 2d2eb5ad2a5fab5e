// Firebase brings the messages, Expo shows them and reports every press.
import type { RemoteMessage } from '@react-native-firebase/messaging';
import type { NotificationResponse } from 'expo-notifications';
import { Platform, TurboModuleRegistry } from 'react-native';
import { watchWhereabouts } from './pressedFrom';
import type { PushMessage, PushMessages } from './types';

export type { PressedFrom, PushMessage } from './types';

const CHANNEL = 'default';

const load = () => {
  // Builds without the account files lack the native half, and its package fails on import then.
  if (!TurboModuleRegistry.get('NativeRNFBTurboMessaging')) return null;
  const firebase: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  const expo: typeof import('expo-notifications') = require('expo-notifications');
  expo.setNotificationHandler({
    handleNotification: async ({ request: { trigger } }) => {
      // iOS would show a message a second time, beside the notification that we make of it.
      const ours = !(trigger && 'type' in trigger && trigger.type === 'push');
      return {
        shouldShowBanner: ours,
        shouldShowList: ours,
        shouldPlaySound: ours,
        shouldSetBadge: false,
      };
    },
  });
  return { firebase, expo, messaging: firebase.getMessaging() };
};

let loaded: ReturnType<typeof load> | undefined;
const kit = () => {
  if (loaded === undefined) loaded = load();
  return loaded;
};

const toMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  data,
});

const dataOf = ({ notification }: NotificationResponse): PushMessage['data'] => {
  const { content, trigger } = notification.request;
  // iOS leaves a message's own fields in its payload.
  const isPush = trigger && 'type' in trigger && trigger.type === 'push';
  return { ...(isPush ? trigger.payload : undefined), ...content.data };
};

const nothing = () => {};

export const {
  registerForPush,
  onPushMessage,
  onBackgroundMessage,
  onNotificationPress,
  showNotification,
}: PushMessages = {
  registerForPush: async senderId => {
    const push = kit();
    if (!push) return null;
    const { firebase, expo, messaging } = push;
    if (!firebase.isDeviceRegisteredForRemoteMessages(messaging)) {
      await firebase.registerDeviceForRemoteMessages(messaging);
    }
    await expo.setNotificationChannelAsync(CHANNEL, {
      name: 'Default Channel',
      description: 'Default notification channel',
      importance: expo.AndroidImportance.HIGH,
      sound: 'default',
      enableVibrate: false,
    });
    const { granted } = await expo.requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: true, allowSound: true },
    });
    if (!granted) return null;
    return firebase.getToken(messaging, senderId ? { senderId } : undefined);
  },

  onPushMessage: listener => {
    const push = kit();
    if (!push) return nothing;
    return push.firebase.onMessage(push.messaging, message => listener(toMessage(message)));
  },

  onBackgroundMessage: listener => {
    const push = kit();
    if (!push || Platform.OS !== 'android') return nothing;
    let listening = true;
    push.firebase.setBackgroundMessageHandler(push.messaging, async message => {
      if (listening) listener(toMessage(message));
    });
    return () => {
      listening = false;
    };
  },

  onNotificationPress: listener => {
    const push = kit();
    if (!push) return nothing;
    const { expo } = push;
    const { pressedFrom, stop } = watchWhereabouts();
    const subscription = expo.addNotificationResponseReceivedListener(response => {
      expo.clearLastNotificationResponse();
      listener(dataOf(response), pressedFrom());
    });
    const first = expo.getLastNotificationResponse();
    if (first) {
      expo.clearLastNotificationResponse();
      listener(dataOf(first), 'closed');
    }
    return () => {
      subscription.remove();
      stop();
    };
  },

  showNotification: async ({ title, body, data }) => {
    await kit()?.expo.scheduleNotificationAsync({
      content: { title, body, data, sound: 'default', priority: 'high' },
      trigger: { channelId: CHANNEL },
    });
  },
};
