import type { Dispatch } from '@reduxjs/toolkit';
import { logOutOfLinks } from '@/platform/links';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { logOut } from '@/store/auth/slice';

export const logOutUser = (dispatch: Dispatch): void => {
  void deviceStorage.saveToken('');
  void deviceStorage.saveUserPost('');
  void deviceStorage.saveAvatar('');
  // An older app may have kept the password here.
  void deviceStorage.saveUserPass('');
  logOutOfLinks();
  dispatch(logOut());
};
