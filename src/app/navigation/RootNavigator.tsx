/*
 * Chooses the set of screens from the sign-in state and draws it inside one navigation container,
 * each screen wrapped by `guardScreen`. While the session is in doubt nothing is drawn, so the
 * container isn't ready and the launch screen isn't taken away from here. Once it is ready,
 * `onReady` hides the launch screen and announces that navigation can be used.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { hideLaunchScreen } from '@/platform/launch-screen';
import { useScreenBarStyle } from '@/platform/status-bar';
import { isSchoolUser } from '@/shared/account/rules';
import { images } from '@/shared/images';
import { navigationRef, onNavigationReady } from '@/shared/navigation/navigationRef';
import { useAppSelector } from '@/store/hooks';
import { useSession } from '../session/useSession';
import { CodePush } from '../updates/CodePush';
import { startBrowserNavigation } from './browserNavigation';
import { signedInRoutes, signedOutRoutes } from './groups';
import { guardScreen } from './ScreenGuard';
import { onNavigationStateChange } from './stateListener';
import { tellUnbuilt } from './unbuiltRoutes';

// Runs once, on import. Inside the component, each render would add its listeners again in a
// browser.
startBrowserNavigation();

const Stack = createNativeStackNavigator();
const reportState = onNavigationStateChange();

const onReady = () => {
  hideLaunchScreen();
  onNavigationReady();
};

export const RootNavigator = () => {
  // The hooks run before the early return below: React needs the same hooks in the same order on
  // each render.
  const isInDoubt = useSession();
  const { isSignIn, token } = useAppSelector(state => state.auth);
  const statusBarStyle = useScreenBarStyle();
  const isSchoolAccount = useMemo(() => isSchoolUser(token), [token]);
  // When `isSignIn` flips, the old list's screens leave the stack, so signing out needs no
  // navigation call.
  const routes = isSignIn ? signedInRoutes(isSchoolAccount) : signedOutRoutes;

  // The launch screen stays.
  if (isInDoubt) return null;
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={onReady}
      onStateChange={reportState}
      onUnhandledAction={tellUnbuilt(isSignIn)}
      documentTitle={{ formatter: () => 'Velmora' }}
    >
      <Stack.Navigator screenOptions={{ statusBarStyle }} screenLayout={guardScreen}>
        {routes.map(({ name, getComponent, options }) => (
          <Stack.Screen key={name} name={name} getComponent={getComponent} options={options} />
        ))}
      </Stack.Navigator>
      <CodePush image={images.icon_app} />
    </NavigationContainer>
  );
};
