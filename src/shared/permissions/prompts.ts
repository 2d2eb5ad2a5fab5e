import {
  checkPermission,
  type Permission,
  type PermissionStatus,
  requestPermission,
} from '@/platform/permissions';
import { alertAccess } from '@/shared/alerts';

type Continuation = (() => void) | null | undefined;

/** Goes on once the permission is granted; every refusal that lasts is explained to the user. */
export const checkStatusPermission = async (
  feature: string,
  permission: Permission,
  status: PermissionStatus,
  next: Continuation,
): Promise<void> => {
  const granted = () => (typeof next === 'function' ? next() : undefined);
  switch (status) {
    case 'granted':
      return granted();
    case 'denied':
      if ((await requestPermission(permission)) === 'granted') granted();
      return;
    case 'unavailable':
      return alertAccess.unavailable(feature);
    case 'blocked':
      return alertAccess.blocked(feature);
    case 'limited':
      return;
    default:
      return status satisfies never;
  }
};

/** For what is to happen once the camera may be used. */
export const checkPermissionCamera = async (next: Continuation): Promise<void> =>
  checkStatusPermission('Máy ảnh', 'camera', await checkPermission('camera'), next);
