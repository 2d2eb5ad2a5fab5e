/*
 * Checks which message a phone number gets from the rules of the forgotten-password form, and
 * which tokens the two return-address readers find in a URL.
 */
import { firstError } from '@/shared/hooks/useForm';
import { KIDS_WEB_APP_ORIGIN, WEB_APP_ORIGIN } from '@/shared/settings';
import { ForgotSchema } from './rules';
import { readCityTokens, readMicrosoftToken } from './sign-on/returnAddress';

const INVALID = 'Số điện thoại không hợp lệ';

// An empty message means the number passed. Length is counted with separators: "091 234 5678" has
// ten digits but twelve characters and is refused, while "091-234-567" has eleven and passes.
// "09-1-234567" has a fitting length but fails the pattern, because a lone digit is no group.
test.each([
  ['', 'Số điện thoại không được để trống'],
  ['0912345678', ''],
  ['09123456789', ''],
  ['091 234 567', ''],
  ['091-234-567', ''],
  ['091234567', INVALID],
  ['091234567890', INVALID],
  ['091 234 5678', INVALID],
  ['+8491234567', INVALID],
  ['(091)234567', INVALID],
  ['091234567a', INVALID],
  ['09-1-234567', INVALID],
])('a phone number: "%s"', (text, message) => {
  expect(firstError(ForgotSchema, 'phoneNumber', { phoneNumber: text })).toBe(message);
});

// Here a plus stands for a blank, and the token has to be the first parameter.
test.each([
  [`${WEB_APP_ORIGIN}/login?access_token=a%2Eb+c&x=1`, 'a.b c'],
  [`${WEB_APP_ORIGIN}/login?access_token=`, undefined],
  [`${WEB_APP_ORIGIN}/login?access_token=%`, undefined],
  [`${WEB_APP_ORIGIN}/login?x=1&access_token=a`, undefined],
  [`${KIDS_WEB_APP_ORIGIN}/login?access_token=a`, undefined],
])('the token in Microsoft’s return address %s', (url, token) => {
  expect(readMicrosoftToken(url)).toBe(token);
});

// Unlike the Microsoft reader, this one leaves a plus as it is. A missing refresh token gives
// null, but a malformed one spoils the pair.
test.each([
  ['?access_token=a%2Eb+c&refresh_token=r', { accessToken: 'a.b+c', refreshToken: 'r' }],
  ['?x=1&access_token=a=b&access_token=c', { accessToken: 'a', refreshToken: null }],
  ['?access_token=a&refresh_token=%', undefined],
  ['?refresh_token=r', undefined],
  ['', undefined],
])('the tokens in the city’s return address %s', (query, tokens) => {
  expect(readCityTokens(`${KIDS_WEB_APP_ORIGIN}/login${query}`)).toEqual(tokens);
});
