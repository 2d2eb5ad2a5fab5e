import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { showAlert } from '@/platform/alert';
import { accessGrade, isKidsAccount, isSchool, isTeacher } from '@/shared/account/rules';
import { KIDS_WEB_APP_ORIGIN, WEB_APP_ORIGIN } from '@/shared/settings';
import { settled } from '@/shared/testing/settled';
import { tokenWith } from '@/shared/testing/token';
import { shouldBlockRequest } from './api';
import * as auth from './slice';
import type { SignInRecord } from './types';
import { watchAuthAsync } from './worker';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const TEACHER =
  'Tài khoản của bạn dành cho app giáo viên, bạn vui lòng tải app dành riêng cho giáo viên';
const PRIMARY =
  'Tài khoản của bạn dành cho app Velmora Tiểu học, bạn vui lòng tải app dành riêng cho tiểu học';

const fetched = jest.spyOn(globalThis, 'fetch');
const answers = (reply: object, status = 200) =>
  fetched.mockImplementation(async () => new Response(JSON.stringify(reply), { status }));
const signedIn = (token: string) => ({ status: 200, access_token: token, refresh_token: 'r' });

const start = () => {
  const workers = createSagaMiddleware();
  const store = configureStore({
    reducer: { auth: auth.authReducer },
    middleware: () => new Tuple(workers),
  });
  workers.run(watchAuthAsync);
  return { dispatch: store.dispatch, getState: () => store.getState().auth };
};
const form = (userName = 'an') => auth.signInForm({ userName, password: 'p' } as SignInRecord);

beforeEach(() => jest.mocked(showAlert).mockClear());

test('a pupil signs in, and a later social sign-in keeps the remembered credentials', async () => {
  const store = start();
  store.dispatch(auth.changeRememberMe());
  answers(signedIn(tokenWith()));
  store.dispatch(form());
  expect(store.getState().loading).toBe(true);
  await settled();
  expect(store.getState()).toMatchObject({ isSignIn: true, userName: 'an', password: 'p' });

  store.dispatch(auth.logOut());
  store.dispatch(auth.signInSso({ socialType: 'google', code: '4/x&y', state: 's' }));
  await settled();
  expect(fetched.mock.calls.at(-1)?.[0]).toMatch(
    /sso\/google\/receive-code\?code=4%2Fx%26y&state=s$/,
  );
  expect(store.getState()).toMatchObject({ isSignIn: true, userName: 'an', password: 'p' });
});

test.each([
  ['a teacher', signedIn(tokenWith({ Role: 'TEACHER' })), 200, TEACHER],
  [
    'a teacher of a primary school',
    signedIn(
      tokenWith({ Role: ['TEACHER'], GradeId: 'C3', CreateBySchool: 12, codeApp: 'SCHOOL' }),
    ),
    200,
    TEACHER,
  ],
  [
    'a primary-school pupil of a school',
    signedIn(tokenWith({ GradeId: 'C3', CreateBySchool: 12, codeApp: 'SCHOOL' })),
    200,
    PRIMARY,
  ],
  ['a wrong password', { status: 400, message: 'Sai mật khẩu' }, 200, 'Sai mật khẩu'],
  ['a failing server', {}, 500, 'Error with status 500'],
  ['a reply without a token', { status: 200 }, 200, expect.stringMatching(/token/i)],
])('%s is refused with a reason', async (_case, reply, status, text) => {
  const store = start();
  answers(reply, status);
  store.dispatch(form());
  await settled();
  expect(showAlert).toHaveBeenCalledWith('Woops', text);
  expect(store.getState()).toMatchObject({ loading: false, isSignIn: false, token: '' });
});

test('a refusal without a text shows no alert', async () => {
  const store = start();
  answers({ status: 400 });
  store.dispatch(form());
  await settled();
  expect(showAlert).not.toHaveBeenCalled();
  expect(store.getState().loading).toBe(false);
});

test('tokens from a sign-on page are judged like all others', async () => {
  const store = start();
  const refused = tokenWith({ Role: 'TEACHER' });
  store.dispatch(auth.signInTpHcm({ accessToken: refused, refreshToken: '' }));
  await settled();
  expect(showAlert).toHaveBeenCalledWith('Woops', TEACHER);
  const accessToken = tokenWith({ GradeId: 'C3' });
  store.dispatch(auth.signInMicrosoft({ accessToken, refreshToken: '' }));
  await settled();
  expect(store.getState()).toMatchObject({ isSignIn: true, token: accessToken });
});

test('only the second of two sign-ins counts', async () => {
  const store = start();
  const replies: ((reply: Response) => void)[] = [];
  fetched.mockImplementation(
    () =>
      new Promise(resolve => {
        replies.push(resolve);
      }),
  );
  const first = tokenWith({ userId: 'first' });
  const second = tokenWith({ userId: 'second' });
  store.dispatch(form('first'));
  store.dispatch(form('second'));
  replies[1]?.(Response.json(signedIn(second)));
  replies[0]?.(Response.json(signedIn(first)));
  await settled();
  expect(store.getState().token).toBe(second);
});

test.each([
  ['a session', signedIn(tokenWith({ userId: 'first' }))],
  ['a refusal', { status: 400, message: 'Sai mật khẩu' }],
])('%s that comes late changes nothing for whoever has signed in since', async (_case, late) => {
  const store = start();
  let reply = (_: Response) => {};
  fetched.mockReturnValueOnce(new Promise(resolve => (reply = resolve)));
  store.dispatch(form('first'));
  const accessToken = tokenWith({ userId: 'second' });
  store.dispatch(auth.signInMicrosoft({ accessToken, refreshToken: '' }));
  reply(Response.json(late));
  await settled();
  expect(store.getState()).toMatchObject({ isSignIn: true, token: accessToken });
  expect(showAlert).not.toHaveBeenCalled();
});

test('new tokens replace old ones, an empty refresh token does not', () => {
  const before = { ...auth.authReducer(undefined, { type: '' }), token: 'a', refreshToken: 'r' };
  const after = auth.authReducer(before, auth.updateTokenAction({ token: 'b', refreshToken: '' }));
  expect(after).toMatchObject({ token: 'b', refreshToken: 'r' });
});

test.each([
  [`${WEB_APP_ORIGIN}/signin?token=1`, true],
  [`${KIDS_WEB_APP_ORIGIN}/`, true],
  [`${WEB_APP_ORIGIN}.evil.com/signin`, false],
  [`https://other.vn/?to=${WEB_APP_ORIGIN}`, false],
  ['about:blank', false],
  ['', false],
])('an address of the web app ends a sign-on: %s', (url, ends) => {
  expect(shouldBlockRequest(url)).toBe(ends);
});

test('account rules', () => {
  expect([isSchool(12, 'school'), isSchool(0, 'SCHOOL'), isSchool(12, null)]).toEqual([
    true,
    false,
    false,
  ]);
  expect([isTeacher('TEACHER'), isTeacher(['TEACHER', 'STUDENT']), isTeacher(null)]).toEqual([
    true,
    false,
    false,
  ]);
  expect(['C5', 'C6', 'C12', undefined, 'x'].map(isKidsAccount)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
  const school = { createBySchool: 12, codeApp: 'SCHOOL' };
  expect([
    accessGrade({}),
    accessGrade(school),
    accessGrade({ ...school, isGodMode: 'True' }),
  ]).toEqual([true, false, true]);
});
