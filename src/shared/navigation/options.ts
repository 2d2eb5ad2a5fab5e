import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { RouteName, Routes } from './routes';
import type { ScreenProps } from './screen';

export type StackOptions = NativeStackNavigationOptions;

/** One route of the root stack, ready to be mounted. */
export interface RouteEntry {
  name: string;
  /** A function, so that a screen's code first runs when the screen is opened. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen types its own params.
  getComponent: () => ComponentType<any>;
  options?: StackOptions;
}

/**
 * The routes of an area, in their order. One without a screen is planned: until its screen is
 * written, it ends in the notice that tells so.
 */
export type RouteGroup<Names extends Partial<Routes>> = {
  [Name in keyof Names & RouteName]: {
    getComponent?: () => ComponentType<ScreenProps<Name>>;
    options?: StackOptions;
  };
};

/** Leaves out those without a screen. */
export const builtRoutes = (group: Record<string, Partial<RouteEntry>>): RouteEntry[] =>
  Object.entries(group).flatMap(([name, { getComponent, options }]) =>
    getComponent ? [{ name, getComponent, options }] : [],
  );

/**
 * Every card enters from the right edge, and only a swipe from the left one takes it back: on iOS 26
 * any swipe would, also one that moves a sheet or crosses a question.
 */
export const SLIDE: StackOptions = {
  animation: 'slide_from_right',
  fullScreenGestureEnabled: false,
};

export const DefaultNavigationOptions: StackOptions = { headerShown: false, gestureEnabled: true };
/** For routes that a swipe must not leave. */
export const LockNavigationOptions: StackOptions = { headerShown: false, gestureEnabled: false };

/** A card that a swipe takes back. What `extra` says comes last. */
export const OpenScreenOptions = (extra: StackOptions = {}): StackOptions => ({
  ...SLIDE,
  ...DefaultNavigationOptions,
  ...extra,
});

/** For players and their results: only their own buttons leave them. */
export const LockedScreenOptions = (extra: StackOptions = {}): StackOptions =>
  OpenScreenOptions({ ...LockNavigationOptions, ...extra });

/** Completes an entry: its options take the place of the default ones, and never bring a header. */
export const renderStackScreen = ({
  options = DefaultNavigationOptions,
  ...entry
}: RouteEntry): RouteEntry => ({ ...entry, options: { ...SLIDE, ...options, headerShown: false } });
