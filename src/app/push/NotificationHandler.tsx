import { useEffect } from 'react';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import {
  onBackgroundMessage,
  onNotificationPress,
  onPushMessage,
  registerForPush,
  showNotification,
} from '@/platform/push';
import { PUSH_SENDER_ID } from '@/shared/settings';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import {
  type PushNotificationData,
  pendingMessage,
  routeNotification,
  setPendingMessage,
} from './routeNotification';

/** An app that comes back needs this long before it can change screens smoothly. */
const TIME_TO_RETURN = 2_000;

const setUp = async () => {
  const token = await registerForPush(PUSH_SENDER_ID);
  if (token) await deviceStorage.saveFCMToken(token);
};

/** Presses carry more fields than the message itself did. */
const targetOf = (data: PushNotificationData | undefined) =>
  data && [data.view, data.missionId, data.classId, data.assignId].join();

const listen = () => {
  let state = getAppState();
  // Android may report the return before the press that caused it.
  let openedByReturn: string | undefined;
  const timers = new Set<ReturnType<typeof setTimeout>>();

  const stops = [
    onPushMessage(message => void showNotification(message).catch(() => undefined)),
    onBackgroundMessage(({ data }) => setPendingMessage(data)),
    onAppStateChange(next => {
      const returned = state !== 'active' && next === 'active';
      state = next;
      const message = pendingMessage();
      openedByReturn = returned ? targetOf(message) : undefined;
      if (openedByReturn) routeNotification(message);
    }),
    onNotificationPress((data: PushNotificationData | undefined, from) => {
      const isOpen = openedByReturn !== undefined && targetOf(data) === openedByReturn;
      openedByReturn = undefined;
      if (isOpen) return;
      if (from !== 'background') {
        routeNotification(data);
        return;
      }
      setPendingMessage(undefined);
      timers.add(setTimeout(() => routeNotification(data), TIME_TO_RETURN));
    }),
  ];
  return () => {
    for (const stop of stops) stop();
    for (const timer of timers) clearTimeout(timer);
  };
};

/** Turns notifications into navigation. Draws nothing. */
export const NotificationHandler = () => {
  useEffect(() => {
    void setUp().catch(() => undefined);
    return listen();
  }, []);
  return null;
};
