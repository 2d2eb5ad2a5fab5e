import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { REHYDRATE } from 'redux-persist';
import createSagaMiddleware from 'redux-saga';
import { showAlert } from '@/platform/alert';
import { navigate } from '@/shared/navigation/navigationRef';
import { settled } from '@/shared/testing/settled';
import { tokenWith } from '@/shared/testing/token';
import { logOut, signInSsoSuccess, updateTokenAction } from '../auth/slice';
import { provideToken } from '../http/token';
import { rootReducers } from '../registry';
import { dispatchSync } from '../request/dispatchSync';
import {
  changePasswordAction,
  getDataFeatureAction,
  setProfileUserAction,
  updateAvatarRequest,
  updateGradeRequest,
  updateProfileRequest,
} from './slice';
import { watchUserAsync } from './worker';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/shared/navigation/navigationRef', () => ({ navigate: jest.fn() }));
const mockScreen = { isOpen: true };
jest.mock('@/shared/navigation/players', () => ({
  askingScreen: () => ({
    isOpen: () => mockScreen.isOpen,
    tell: (work: () => void) => mockScreen.isOpen && work(),
  }),
}));

const start = () => {
  const workers = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers(rootReducers),
    middleware: () => new Tuple(workers),
  });
  provideToken(() => store.getState().auth.token);
  workers.run(watchUserAsync);
  store.dispatch(signInSsoSuccess({ accessToken: oldToken, refreshToken: 'refresh-1' }));
  return store;
};

/** What the server answers to everything: a body, or an outage. */
const answerWith = (answer: object | Error) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    return new Response(JSON.stringify(answer));
  });

const oldToken = tokenWith({ GradeId: 'C9' });
const newToken = tokenWith({ GradeId: 'C10', DisplayName: 'Minh An' });
const accepted = { status: 200, access_token: newToken, refresh_token: 'refresh-2' };

let store: ReturnType<typeof start>;
beforeEach(() => {
  store = start();
});
afterEach(() => jest.clearAllMocks());

const session = () => store.getState().auth;

describe('a new grade', () => {
  const ask = async (answer: object | Error, meanwhile = () => {}) => {
    answerWith(answer);
    store.dispatch(updateGradeRequest({ token: oldToken, gradeId: 'C10' }));
    expect(store.getState().user.loadingGrade).toBe(true);
    meanwhile();
    await settled();
    expect(store.getState().user.loadingGrade).toBe(false);
  };

  test.each([
    ['MainStudent', newToken],
    ['MainSchool', tokenWith({ GradeId: 'C10', CreateBySchool: 12, codeApp: 'SCHOOL' })],
  ])('brings the session its new tokens and leads to %s', async (route, access_token) => {
    await ask({ ...accepted, access_token });
    expect(session()).toMatchObject({ token: access_token, refreshToken: 'refresh-2' });
    expect(store.getState().user.userJwt).toMatchObject({ gradeId: 'C10' });
    expect(navigate).toHaveBeenCalledWith(route, {});
  });

  test.each([
    ['a refusal', { status: 400, message: 'Không' }, 'Error update grade'],
    ['an unreadable token', { ...accepted, access_token: 'nonsense' }, 'Error update grade'],
    ['an outage', new Error('offline'), 'Network request failed'],
  ])('changes nothing after %s', async (_case, reply, text) => {
    await ask(reply);
    expect(showAlert).toHaveBeenCalledWith('Woops', text);
    expect(session()).toMatchObject({ token: oldToken, refreshToken: 'refresh-1' });
    expect(store.getState().user.userJwt).toMatchObject({ gradeId: 'C9' });
    expect(navigate).not.toHaveBeenCalled();
  });

  test('that comes late leaves what was opened meanwhile alone', async () => {
    mockScreen.isOpen = false;
    await ask({ status: 400 });
    expect(showAlert).not.toHaveBeenCalled();
    await ask(accepted);
    mockScreen.isOpen = true;
    expect(session().token).toBe(newToken);
    expect(navigate).not.toHaveBeenCalled();
  });

  test('is dropped when the pupil signed out meanwhile, and when they came back', async () => {
    await ask(accepted, () => {
      store.dispatch(logOut());
    });
    expect(session()).toMatchObject({ isSignIn: false, token: '' });

    const again = { accessToken: tokenWith({ GradeId: 'C9' }, 7_200), refreshToken: 'refresh-3' };
    await ask(accepted, () => {
      store.dispatch(logOut());
      store.dispatch(signInSsoSuccess(again));
    });
    expect(session()).toMatchObject({ token: again.accessToken, refreshToken: 'refresh-3' });
    expect(showAlert).not.toHaveBeenCalled();
  });

  test('is dropped when another account took over the session', async () => {
    const other = tokenWith({ userId: 'u2' });
    await ask(accepted, () => {
      store.dispatch(updateTokenAction({ token: other }));
    });
    expect(session().token).toBe(other);
    expect(store.getState().user.userJwt).toMatchObject({ userId: 'u2', gradeId: 'C9' });
  });
});

test('the claims are those of the session, from its first moment to its last', () => {
  const user = () => store.getState().user.userJwt?.userId;
  store.dispatch(logOut());
  expect(user()).toBeUndefined();
  const auth = { token: tokenWith({ userId: 'u3' }) };
  store.dispatch({ type: REHYDRATE, payload: { auth } });
  expect(user()).toBe('u3');
  store.dispatch({ type: REHYDRATE, payload: undefined });
  expect(user()).toBe('u3');
  store.dispatch(updateTokenAction({ token: 'nonsense' }));
  expect(user()).toBeUndefined();
});

test('claims lose their capital first letters at every depth', () => {
  store.dispatch(
    setProfileUserAction({ UserId: '7', GradeId: 'C9', Schools: [{ Name: 'A', Id: null }] }),
  );
  expect(store.getState().user.userJwt).toEqual({
    userId: '7',
    gradeId: 'C9',
    schools: [{ name: 'A', id: null }],
  });
});

test('a new avatar whose reply has no readable token is a failure', async () => {
  answerWith({ status: 200 });
  const change = dispatchSync(store.dispatch, updateAvatarRequest, {
    imageBase64: '',
    extFile: 'jpg',
  });
  await expect(change).rejects.toThrow(/token/i);
  expect(store.getState().user.userJwt).toMatchObject({ gradeId: 'C9' });
});

test('a changed profile renews the session, unless the pupil has left it', async () => {
  const save = () => dispatchSync(store.dispatch, updateProfileRequest, { DisplayName: 'Minh An' });
  answerWith(accepted);
  await save();
  expect(session()).toMatchObject({ token: newToken, refreshToken: 'refresh-2' });
  expect(store.getState().user.userJwt).toMatchObject({ displayName: 'Minh An' });

  store.dispatch(updateTokenAction({ token: oldToken }));
  void save();
  store.dispatch(logOut());
  await settled();
  expect(session()).toMatchObject({ isSignIn: false, token: '' });
});

test("a refused password tells the server's reason", async () => {
  const passwords = { token: '', oldPassword: 'a', newPassword: 'b', confirmPassword: 'b' };
  answerWith({ status: 401, message: 'Mật khẩu cũ không đúng' });
  await expect(dispatchSync(store.dispatch, changePasswordAction, passwords)).rejects.toThrow(
    'Mật khẩu cũ không đúng',
  );
  answerWith({ status: 200 });
  await expect(dispatchSync(store.dispatch, changePasswordAction, passwords)).resolves.toEqual({
    status: 200,
  });
});

test.each([
  ['a school with a logo', { status: true, url: 'logo.png' }, 'logo.png'],
  ['a school without one', { status: false, url: 'old.png' }, undefined],
  ['a failed request', new Error('offline'), undefined],
])('%s ends the waiting for the logo', async (_case, answer, urlLogo) => {
  answerWith(answer);
  store.dispatch(getDataFeatureAction({ token: oldToken }));
  await settled();
  expect(store.getState().user).toMatchObject({ loadingLogo: false, urlLogo });
});
