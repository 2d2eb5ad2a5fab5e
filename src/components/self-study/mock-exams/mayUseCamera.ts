/*
 * Decides whether a test may open as far as the camera goes: iOS and browsers pass at once,
 * elsewhere the permission is checked and, if merely denied, requested. It resolves to a boolean
 * even when the check or the request rejects.
 */
import { showAlert } from '@/platform/alert';
import { isBrowser, platformName } from '@/platform/device-info';
import { openAppSettings } from '@/platform/open-outside';
import { checkPermission, requestPermission } from '@/platform/permissions';

/** Written answers are photographed: Android asks for the camera before a test, not within. */
export const mayUseCamera = async (): Promise<boolean> => {
  if (platformName === 'ios' || isBrowser) return true;
  // A failed check counts as unavailable, so it ends in the alert below.
  const status = await checkPermission('camera').catch(() => 'unavailable' as const);
  if (status === 'granted') return true;
  if (status === 'denied') {
    // A refusal here returns false with no alert, as the pupil has just answered.
    return (await requestPermission('camera').catch(() => undefined)) === 'granted';
  }
  if (status === 'blocked') {
    showAlert(
      'Permission Blocked',
      'Access to "Camera" is blocked. Please enable it in settings.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Open Settings', onPress: () => void openAppSettings().catch(() => undefined) },
      ],
    );
  } else {
    showAlert('Permission Denied', 'Access to "Camera" is unavailable.');
  }
  return false;
};
