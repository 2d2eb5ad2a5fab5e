import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/device-info';
import { checkPermission, type PermissionStatus, requestPermission } from '@/platform/permissions';
import { alertOpenSetting } from '@/shared/alerts';

const notice = (title: string) => () => showAlert(title, '', [{ text: 'Đồng ý' }]);

const EXPLAIN: Record<PermissionStatus, (() => void) | undefined> = {
  granted: undefined,
  unavailable: notice('Tính năng này không khả dụng (trên thiết bị này / trong ngữ cảnh này)'),
  denied: notice('Quyền chưa được yêu cầu / bị từ chối nhưng có thể yêu cầu'),
  limited: notice(' Quyền bị hạn chế: có thể thực hiện một số hành động'),
  blocked: () => alertOpenSetting('Quyền truy cập camera bị từ chối và không thể yêu cầu nữa', ''),
};

const explainSetting = () =>
  alertOpenSetting(
    'Quyền truy cập máy ảnh vô hiệu hoá',
    'Cho phép truy cập máy ảnh tiếp tục sử dụng tính năng này.',
  );

/** Android only looks: its users grant the camera in the settings and tap again. */
const answerBy = (ask: typeof checkPermission) => async (): Promise<boolean> => {
  const isIos = platformName === 'ios';
  try {
    const status = await (isIos ? ask : checkPermission)('camera');
    if (status === 'granted') return true;
    (isIos ? EXPLAIN[status] : explainSetting)?.();
  } catch {
    // A failed question opens no camera.
  }
  return false;
};

/** Whether the camera may be used. The user has been told why when it may not. */
export const requestPermisionCamera = answerBy(requestPermission);

/** The same without the system's own question. */
export const checkPermissionCamera = answerBy(checkPermission);

/** Asks once, and only where the system knows such a permission. */
export const checkTrackingParacecyPermission = async (): Promise<void> => {
  try {
    if ((await checkPermission('tracking')) === 'denied') await requestPermission('tracking');
  } catch (error) {
    showAlert('', error instanceof Error ? error.message : String(error));
  }
};
