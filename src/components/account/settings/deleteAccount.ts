import type { Dispatch } from '@reduxjs/toolkit';
import { logOutOfLinks } from '@/platform/links';
import { readClaims } from '@/shared/account/claims';
import { alertMessage } from '@/shared/alerts';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { forgetAccount, logOut } from '@/store/auth/slice';
import { examTracker } from '@/store/tracking/examTracker';
import { userAccountApi } from '@/store/user/api';

const leave = (dispatch: Dispatch) => {
  void deviceStorage.saveToken('');
  void deviceStorage.saveUserPost('');
  void deviceStorage.saveCodeLumaro('');
  void deviceStorage.saveAvatar('');
  dispatch(logOut());
  dispatch(forgetAccount());
  examTracker.reset();
  logOutOfLinks();
  void deviceStorage.removeFirstTimeLogin();
  alertMessage('Thông báo', 'Xóa tài khoản thành công!');
};

/** Ends the account and the session, or gives the reason why not. */
export const deleteAccount = async (dispatch: Dispatch, passWord: string): Promise<string> => {
  try {
    const { token } = await deviceStorage.getToken();
    const { userName = '' } = readClaims(token);
    const reply = await userAccountApi.removeAccountApi({ passWord, token, userName });
    if (reply?.status !== 200) {
      return reply?.message || 'Có lỗi xảy ra. Xin vui lòng thử lại sau';
    }
  } catch {
    return 'Không có kết nối internet, xin vui lòng thử lại';
  }
  leave(dispatch);
  return '';
};
