import { showAlert } from './alert';

/**
 * Stands in for the account sheet of a phone: whoever runs the app in a browser says how the
 * sign-in ends. The codes are those that the stand-in services know.
 */
export const askOutcome = (provider: string): Promise<string | undefined> =>
  new Promise(resolve => {
    showAlert(
      `Đăng nhập ${provider}`,
      'Trình duyệt không có bảng chọn tài khoản của điện thoại. Hãy chọn kết quả:',
      [
        { text: 'Mã bị từ chối', onPress: () => resolve('sai') },
        { text: 'Hải Đăng (mới)', onPress: () => resolve('moi') },
        { text: 'Minh An', onPress: () => resolve('lop9') },
        { text: 'Huỷ', style: 'cancel', onPress: () => resolve(undefined) },
      ],
    );
  });
