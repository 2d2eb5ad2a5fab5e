import { firstError } from '@/shared/hooks/useForm';
import { InfoChangePassword } from './rules';
import { technicalCodeOf } from './support/technicalCode';

const complaint = (passwordNew: string, passwordNewAgain = passwordNew) => {
  const all = { passwordOld: 'x', passwordNew, passwordNewAgain };
  return (
    firstError(InfoChangePassword, 'passwordNew', all) ||
    firstError(InfoChangePassword, 'passwordNewAgain', all)
  );
};
const SIGNS = 'Mật khẩu không được chứa kí tự đặc biệt !';

test.each([
  ['năm5', 'Mật khẩu phải chứa ít nhất 6 kí tự'],
  ['mậtkhẩu', ''],
  ['mậtkhẩu'.normalize('NFD'), ''],
  ['пароль7', ''],
  ['mat khau', SIGNS],
  ['matkhau!', SIGNS],
  ['matkhau😀', SIGNS],
])('a new password "%s"', (password, message) => {
  expect(complaint(password)).toBe(message);
});

test('a repeated password must be the same', () => {
  expect(complaint('matkhau1', 'matkhau2')).toBe('Mật khẩu nhập lại không giống');
});

test.each([
  [new Date(2026, 0, 4), 'AA04'],
  [new Date(2026, 11, 25), 'LF25'],
])('the technical code of %s', (day, code) => {
  expect(technicalCodeOf(day)).toBe(code);
});
