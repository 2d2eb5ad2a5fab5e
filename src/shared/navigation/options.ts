import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

export type StackOptions = NativeStackNavigationOptions;

/** One route of a stack. Groups are lists of them, ready to be mounted. */
export interface RouteEntry {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each screen types its own params.
  component: ComponentType<any>;
  options?: StackOptions;
}

/** Every card enters from the right edge. */
export const SLIDE: StackOptions = { animation: 'slide_from_right' };

export const DefaultNavigationOptions: StackOptions = { headerShown: false, gestureEnabled: true };
/** For routes that a swipe must not leave. */
export const LockNavigationOptions: StackOptions = { headerShown: false, gestureEnabled: false };
/** For players and their results: only their own buttons leave them. */
export const LockedScreenOptions: StackOptions = { ...SLIDE, ...LockNavigationOptions };
