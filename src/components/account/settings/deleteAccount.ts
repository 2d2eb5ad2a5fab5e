import type { Dispatch } from '@reduxjs/toolkit';
import { logOutOfLinks } from '@/platform/links';
import { readClaims } from '@/shared/account/claims';
import { alertMessage } from '@/shared/alerts';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { accountApi } from '@/store/account/api';
import { isRefusal } from '@/store/account/refusal';
import { forgetAccount, logOut, updateTokenAction } from '@/store/auth/slice';
import type { useAppStore } from '@/store/hooks';
import { examTracker } from '@/store/tracking/examTracker';
import { userAccountApi } from '@/store/user/api';

type AppStore = ReturnType<typeof useAppStore>;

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

/** The reply to a deletion may have been lost. An account that is gone gets no new tokens. */
const isGone = async ({ dispatch, getState }: AppStore): Promise<boolean> => {
  const { token, refreshToken } = getState().auth;
  // Some ways to sign in give none: the refusal would say nothing of the account.
  if (!refreshToken) return false;
  try {
    const reply = await accountApi.refreshTokenV3({ token, refresh_token: refreshToken });
    if (reply.access_token) {
      dispatch(updateTokenAction({ token: reply.access_token, refreshToken: reply.refresh_token }));
    }
    return false;
  } catch (error) {
    return isRefusal(error);
  }
};

/** Ends the account and the session, or gives the reason why not. */
export const deleteAccount = async (store: AppStore, passWord: string): Promise<string> => {
  try {
    const { token } = store.getState().auth;
    const { userName = '' } = readClaims(token);
    const reply = await userAccountApi.removeAccountApi({ passWord, token, userName });
    if (reply?.status !== 200) {
      return reply?.message || 'Có lỗi xảy ra. Xin vui lòng thử lại sau';
    }
  } catch {
    if (!(await isGone(store))) return 'Không có kết nối internet, xin vui lòng thử lại';
  }
  leave(store.dispatch);
  return '';
};
