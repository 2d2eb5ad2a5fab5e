import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { RouteName, Routes } from './routes';
import type { ParamsOf } from './screen';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

interface Wish {
  name: RouteName;
  params?: object;
}
let waiting: Wish | undefined;

const open = ({ name, params }: Wish) => {
  const state = navigationRef.getRootState();
  if (state?.routeNames?.includes(name) && state.index > 0) {
    navigationRef.dispatch(StackActions.popToTop());
  }
  // The container hears of a route that isn't there, and may tell the user.
  navigationRef.dispatch(CommonActions.navigate(name, params));
};

/**
 * Returns the root stack to its first route, then opens the named one. Usable outside screens.
 * A route that the stack doesn't hold leaves the user where they are.
 */
export const navigate = <Name extends RouteName>(
  name: Name,
  ...[params]: ParamsOf<Routes>[Name]
): void => {
  if (navigationRef.isReady()) open({ name, params });
};

/** Like `navigate`, but a wish that comes before the container is ready waits for it. */
export const navigateWhenReady = <Name extends RouteName>(
  name: Name,
  ...[params]: ParamsOf<Routes>[Name]
): void => {
  if (navigationRef.isReady()) open({ name, params });
  else waiting = { name, params };
};

/** Leaves nothing but this route: another user's screens must not lie below it. */
export const resetTo = (name: RouteName): void => {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name }] });
};

/** For a call from outside the app's code: only the screen can judge its params. */
export const navigateFromOutside = (name: RouteName, params?: object): void => {
  if (navigationRef.isReady()) open({ name, params });
};

export const onNavigationReady = (): void => {
  const wish = waiting;
  waiting = undefined;
  if (wish) open(wish);
};
