import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { hideLaunchScreen } from '@/platform/launch-screen';
import { isSchoolUser } from '@/shared/account/rules';
import { navigationRef, onNavigationReady } from '@/shared/navigation/navigationRef';
import { useAppSelector } from '@/store/hooks';
import { useSession } from '../session/useSession';
import { Auth, signedInRoutes } from './groups';
import { onNavigationStateChange } from './stateListener';

const Stack = createNativeStackNavigator();
const reportState = onNavigationStateChange();

const onReady = () => {
  hideLaunchScreen();
  onNavigationReady();
};

export const RootNavigator = () => {
  useSession();
  const { isSignIn, token } = useAppSelector(state => state.auth);
  const isSchoolAccount = useMemo(() => isSchoolUser(token), [token]);
  const routes = isSignIn ? signedInRoutes(isSchoolAccount) : Auth;

  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={onReady}
      onStateChange={reportState}
      documentTitle={{ formatter: () => 'Velmora' }}
    >
      <Stack.Navigator>
        {routes.map(({ name, component, options }) => (
          <Stack.Screen key={name} name={name} component={component} options={options} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
};
