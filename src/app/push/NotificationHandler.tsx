import { useEffect, useRef } from 'react';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import {
  onBackgroundMessage,
  onNotificationPress,
  onPushMessage,
  registerForPush,
  showNotification,
} from '@/platform/push';
import { tokenRenewed } from '@/shared/account/renewal';
import { isPlayerOpen } from '@/shared/navigation/players';
import { PUSH_SENDER_ID } from '@/shared/settings';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { delay } from '@/shared/time';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { hasGrade } from '../session/hasGrade';
import {
  type PushNotificationData,
  pendingMessage,
  routeNotification,
  setPendingMessage,
} from './routeNotification';

/** An app that comes back needs this long before it can change screens smoothly. */
const TIME_TO_RETURN = 2_000;
/** Later the pupil is busy elsewhere. What opens with the old token can be loaded anew there. */
const PATIENCE = 5_000;
/** A new grade leads home first. */
const TIME_TO_GO_HOME = 1_000;

const setUp = async () => {
  const token = await registerForPush(PUSH_SENDER_ID);
  if (token) await deviceStorage.saveFCMToken(token);
};

/** Presses carry more fields than the message itself did. */
const targetOf = (data: PushNotificationData | undefined) =>
  data && [data.view, data.missionId, data.classId, data.assignId].join();

type Open = (data: PushNotificationData | undefined) => void;

const listen = (open: Open) => {
  let state = getAppState();
  // Android may report the return before the press that caused it.
  let openedByReturn: string | undefined;
  const timers = new Set<ReturnType<typeof setTimeout>>();

  /** With a token that lapsed in the background nothing could be loaded. */
  const openRenewed = async (data: PushNotificationData | undefined) => {
    const wasPlaying = isPlayerOpen();
    const isUsable = await Promise.race([tokenRenewed(), delay(PATIENCE).then(() => true)]);
    // On a slow line the pupil has gone on: it may not lead out of a test that was begun since.
    if (isUsable && (wasPlaying || !isPlayerOpen())) open(data);
  };

  const stops = [
    onPushMessage(message => void showNotification(message).catch(() => undefined)),
    onBackgroundMessage(({ data }) => setPendingMessage(data)),
    onAppStateChange(next => {
      const returned = state !== 'active' && next === 'active';
      state = next;
      // Nobody pressed it: it may not lead out of a test.
      if (returned && isPlayerOpen()) setPendingMessage(undefined);
      const message = pendingMessage();
      openedByReturn = returned ? targetOf(message) : undefined;
      if (!openedByReturn) return;
      setPendingMessage(undefined);
      void openRenewed(message);
    }),
    onNotificationPress((data: PushNotificationData | undefined, from) => {
      const isOpen = openedByReturn !== undefined && targetOf(data) === openedByReturn;
      openedByReturn = undefined;
      if (isOpen) return;
      if (from !== 'background') {
        open(data);
        return;
      }
      setPendingMessage(undefined);
      timers.add(setTimeout(() => void openRenewed(data), TIME_TO_RETURN));
    }),
  ];
  return () => {
    for (const stop of stops) stop();
    for (const timer of timers) clearTimeout(timer);
  };
};

/** Turns notifications into navigation. Draws nothing. */
export const NotificationHandler = () => {
  const store = useAppStore();
  const isSignIn = useAppSelector(state => state.auth.isSignIn);
  const isReady = useAppSelector(hasGrade);
  const held = useRef<PushNotificationData>(undefined);

  useEffect(() => {
    void setUp().catch(() => undefined);
    return listen(data => {
      const state = store.getState();
      const mustWait = state.auth.isSignIn && !hasGrade(state);
      held.current = mustWait ? data : undefined;
      routeNotification(mustWait ? undefined : data);
    });
  }, [store]);

  useEffect(() => {
    // The next pupil has messages of their own.
    if (!isSignIn) held.current = undefined;
    if (!isReady || !held.current) return;
    const timer = setTimeout(() => {
      routeNotification(held.current);
      held.current = undefined;
    }, TIME_TO_GO_HOME);
    return () => clearTimeout(timer);
  }, [isSignIn, isReady]);
  return null;
};
