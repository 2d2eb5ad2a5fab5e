import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

interface Wish {
  name: string;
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
export const navigate = (name: string, params?: object): void => {
  if (navigationRef.isReady()) open({ name, params });
};

/** Like `navigate`, but a wish that comes before the container is ready waits for it. */
export const navigateWhenReady = (name: string, params?: object): void => {
  if (navigationRef.isReady()) open({ name, params });
  else waiting = { name, params };
};

export const onNavigationReady = (): void => {
  const wish = waiting;
  waiting = undefined;
  if (wish) open(wish);
};
