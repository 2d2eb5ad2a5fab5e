import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { AlertHost } from '@/platform/alert';
import { onAppStateChange } from '@/platform/app-state';
import { PhotoCameraHost } from '@/platform/photo-camera';
import { disallowRestart } from '@/platform/updates';
import { useFontsReady } from '@/shared/theme/fonts';
import { restoreClock } from '@/shared/trustedNow';
import { ToastHost } from '@/shared/widgets/Toast';
import { BranchIoView } from './links/BranchIoView';
import { RootNavigator } from './navigation/RootNavigator';
import { ScreenGuard } from './navigation/ScreenGuard';
import { NotificationHandler } from './push/NotificationHandler';
import { WebAppSignOut } from './session/WebAppSignOut';
import { persistor, store } from './store';
import { restoreRememberedPassword } from './store/sessionOnDevice';
import { useTrackingPermission } from './tracking/useTrackingPermission';
import { updateVersionStore } from './version/updateVersionStore';

export const App = () => {
  const fontsReady = useFontsReady();
  useTrackingPermission();

  useEffect(() => {
    // No update restarts the app before its user agrees in the sheet.
    disallowRestart();
    void updateVersionStore();
  }, []);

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
          onBeforeLift={() =>
            Promise.all([restoreClock(), restoreRememberedPassword(store.dispatch)]).then(() => {})
          }
        >
          <NotificationHandler />
          {fontsReady && <RootNavigator />}
          <ScreenGuard name="Link" isOverlay>
            <BranchIoView />
          </ScreenGuard>
          <WebAppSignOut />
          <ToastHost />
        </PersistGate>
        <PhotoCameraHost />
        <AlertHost />
      </Provider>
    </SafeAreaProvider>
  );
};
