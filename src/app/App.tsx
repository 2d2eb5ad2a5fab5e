import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { AlertHost } from '@/platform/alert';
import { onAppStateChange } from '@/platform/app-state';
import { useFontsReady } from '@/shared/theme/fonts';
import { RootNavigator } from './navigation/RootNavigator';
import { persistor, store } from './store';
import { restoreRememberedPassword } from './store/sessionOnDevice';

export const App = () => {
  const fontsReady = useFontsReady();

  useEffect(
    () =>
      // The system may end a sleeping app without notice: answers still waiting are written now.
      onAppStateChange(state => {
        if (state !== 'active') void persistor.flush();
      }),
    [],
  );

  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <PersistGate
          persistor={persistor}
          onBeforeLift={() => restoreRememberedPassword(store.dispatch)}
        >
          {fontsReady && <RootNavigator />}
        </PersistGate>
        <AlertHost />
      </Provider>
    </SafeAreaProvider>
  );
};
