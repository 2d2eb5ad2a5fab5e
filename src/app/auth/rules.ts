import type { Rules } from '@/shared/hooks/useForm';

const notEmpty = (text: string) => text !== '';

export const SignInSchema: Rules<'userName' | 'password'> = {
  userName: [[notEmpty, 'Tên đăng nhập không được để trống']],
  password: [[notEmpty, 'Mật khẩu không được để trống']],
};

const NOT_A_PHONE = 'Số điện thoại không hợp lệ';
// Groups of digits, split by blanks, hyphens or backslashes; the last two have three or four each.
const PHONE = /^(?:\\+[1-9]{1,4}[ \\-]*|\\\d{2,3}\\[ \\-]*|\d{2,4}[ \\-]*)*\d{3,4}[ \\-]*\d{3,4}$/;

export const ForgotSchema: Rules<'phoneNumber'> = {
  phoneNumber: [
    [notEmpty, 'Số điện thoại không được để trống'],
    [text => text.length >= 10, NOT_A_PHONE],
    [text => text.length <= 11, NOT_A_PHONE],
    [text => PHONE.test(text), NOT_A_PHONE],
  ],
};
