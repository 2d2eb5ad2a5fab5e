import { type AlertButton, showAlert } from '@/platform/alert';
import { openAppSettings } from '@/platform/open-outside';
import { uiTexts } from '@/shared/constants/uiTexts';

export const ERROR_TEXT = 'Có lỗi xảy ra. Xin vui lòng thử lại sau';

type Continuation = (() => void) | null | undefined;

/** One button, and no other way out. */
const notify = (title: string, text: string, next?: Continuation) =>
  showAlert(title, text, [
    { text: 'OK', onPress: () => (typeof next === 'function' ? next() : undefined) },
  ]);

export const alertErrApi = (next?: Continuation, text?: unknown): void =>
  notify('Thông báo', typeof text === 'string' ? text : ERROR_TEXT, next);

/** For buttons whose screen doesn't exist yet. */
export const alertUnbuilt = (): void => alertErrApi(undefined, 'Tính năng đang phát triển');

export const alertNetwork = (next?: Continuation, text?: string | null): void =>
  notify('Thông Báo', text || uiTexts.WOOPS_ERROR, next);

export const alertImageErr = (next?: Continuation): void =>
  notify('Thông báo', 'Tải ảnh lên không thành công', next);

export const showAlertDefault = (
  { title = '', body = '' }: { title?: string; body?: string },
  next?: Continuation,
): void => notify(title, body, next);

export const alertMessage = (title: string, text: string): void =>
  showAlert(title, text, [{ text: 'OK', style: 'cancel' }]);

const confirm = (text: string, action: () => void) =>
  showAlert('', text, [
    { text: 'Không', style: 'cancel' },
    { text: 'Có', onPress: action },
  ]);

export const alertLogout = (signOut: () => void): void =>
  confirm('Bạn có chắc chắn muốn đăng xuất không ?', signOut);

export const alertExitApp = (app: { exitApp(): void }): void =>
  confirm(uiTexts.EXIT_APP_MSG, () => app.exitApp());

const toSettings = (text: string): AlertButton => ({
  text,
  onPress: () => {
    openAppSettings().catch(() => showAlert('Unable to open settings'));
  },
});

export const alertOpenSetting = (title: string, text: string): void =>
  showAlert(title, text, [toSettings('Vào cài đặt'), { text: 'Huỷ bỏ', style: 'cancel' }]);

/** For players, which tell in their own words what they may not use. */
export const showAlertPermission = (
  message: string,
  openSettings: () => Promise<unknown> = openAppSettings,
): void =>
  showAlert('Thông báo', message, [
    { text: 'Đóng', style: 'cancel' },
    { text: 'Vào cài đặt', onPress: () => void openSettings().catch(() => undefined) },
  ]);

export const alertAccess = {
  unavailable: (feature: string): void =>
    showAlert('Quyền truy cập', `Thiết bị của bạn không thể truy cập vào "${feature}"!`),
  blocked: (feature: string): void =>
    showAlert(
      'Quyền truy cập',
      `Thiết bị của bạn đã từ chối quyền truy cập vào "${feature}"!\nVui lòng cấp quyền truy cập trong cài đặt để sử dụng tính năng này`,
      [{ text: 'Huỷ', style: 'cancel' }, toSettings('Mở cài đặt')],
    ),
};
