/*
 * Runs deleteAccount with a removal call that times out and a token refresh that is refused, and
 * checks that the refusal counts as proof of deletion just when there was a refresh token to
 * refuse.
 */
import { tokenWith } from '@/shared/testing/token';
import { accountApi } from '@/store/account/api';
import { userAccountApi } from '@/store/user/api';
import { deleteAccount } from './deleteAccount';

test.each([
  ['is gone, if it gets no new tokens', 'r', ''],
  [
    'may still be there, if it never got any',
    '',
    'Không có kết nối internet, xin vui lòng thử lại',
  ],
])('an account whose deletion was not answered %s', async (_case, refreshToken, told) => {
  const token = tokenWith({ userName: 'an' });
  jest.spyOn(userAccountApi, 'removeAccountApi').mockRejectedValue(new Error('timeout'));
  jest.spyOn(accountApi, 'refreshTokenV3').mockRejectedValue(new Error('Error with status 400'));
  const dispatch = jest.fn();
  const store = { dispatch, getState: () => ({ auth: { token, refreshToken } }) };
  expect(await deleteAccount(store as never, 'mật khẩu')).toBe(told);
  // Dispatches go with success alone: an error text must leave the session as it was.
  expect(dispatch.mock.calls.length > 0).toBe(told === '');
});
