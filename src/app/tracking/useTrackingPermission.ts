import { useEffect } from 'react';
import { onAppStateChange } from '@/platform/app-state';
import { platformName } from '@/platform/device-info';
import { requestPermission } from '@/platform/permissions';
import { checkTrackingParacecyPermission } from '@/shared/permissions/requests';

/** iOS shows its question only to an active app, so each return asks again until it is answered. */
export const useTrackingPermission = (): void => {
  useEffect(() => {
    if (platformName !== 'ios') return;
    void requestPermission('tracking')
      .catch(() => undefined)
      .then(checkTrackingParacecyPermission);
    return onAppStateChange(state => {
      if (state === 'active') void checkTrackingParacecyPermission();
    });
  }, []);
};
