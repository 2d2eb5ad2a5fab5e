/** Public, also those that no screen shows. */
export const uiTexts = {
  WOOPS_ERROR: 'Có lỗi xảy ra xin vui lòng thử lại',
  EXIT_APP_MSG: 'Bạn có muốn thoát ứng dụng không ?',
  FOOTER_TITLE_SIGNIN: 'Chưa có tài khoản? Đăng ký',
  TITLE_HEADER_PASSWORD: 'Đổi mật khẩu',
  PASS_NEW_PLACE: 'Mật khẩu mới',
  PASS_RENEW_PLACE: 'Nhập lại mật khẩu mới',
  BUTTON_UPDATE_PASS: 'Lưu thay đổi',
} as const;
