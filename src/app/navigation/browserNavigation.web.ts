import type { NavigationState, PartialState } from '@react-navigation/native';
import { followScreens, onBackPress } from '@/platform/back-button';
import { offerCommands } from '@/platform/browser-commands';
import { navigationRef } from '@/shared/navigation/navigationRef';
import { openByText } from './openByText';

type AnyState = NavigationState | PartialState<NavigationState>;

/** How often "back" has somewhere to go: screens of stacks, tabs left behind, an open drawer. */
const stepsBack = (state: AnyState | undefined): number => {
  if (!state) return 0;
  const index = state.index ?? state.routes.length - 1;
  const own = state.history ? state.history.length - 1 : index;
  return own + stepsBack(state.routes[index]?.state);
};

export const startBrowserNavigation = (): void => {
  // `__velmora.navigate('PracticeCorePlaying', { … })` opens any route, also one without a button.
  offerCommands({ navigate: openByText });
  // The first listener is asked last: what phones do when no screen takes the press.
  onBackPress(() => {
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    navigationRef.goBack();
    return true;
  });
  navigationRef.addListener('state', () => followScreens(stepsBack(navigationRef.getRootState())));
};
