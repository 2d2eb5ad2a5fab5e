import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';
import type { SagaIterator } from 'redux-saga';
import { all, call, put, select, takeLatest } from 'redux-saga/effects';
import { showAlert } from '@/platform/alert';
import { readClaims } from '@/shared/account/claims';
import { isKidsAccount, isSchool, isTeacher } from '@/shared/account/rules';
import type { TokenReply } from '../account/types';
import { toError } from '../request/worker';
import { loginWithSocial, loginWithUsername } from './api';
import * as auth from './slice';
import type { AuthState, SignInRecord, SignOnCode, TokenPair } from './types';

const FOR_TEACHERS =
  'Tài khoản của bạn dành cho app giáo viên, bạn vui lòng tải app dành riêng cho giáo viên';
const FOR_PRIMARY_SCHOOL =
  'Tài khoản của bạn dành cho app Velmora Tiểu học, bạn vui lòng tải app dành riêng cho tiểu học';

/** Refuses the accounts that have an app of their own. */
export const decodeAndValidateToken = (token: string) => {
  const { Role, GradeId, CreateBySchool, codeApp } = readClaims(token);
  if (isTeacher(Role)) throw new Error(FOR_TEACHERS);
  if (isKidsAccount(GradeId) && isSchool(CreateBySchool, codeApp)) {
    throw new Error(FOR_PRIMARY_SCHOOL);
  }
  return { Role, GradeId, CreateBySchool, codeApp };
};

const acceptReply = (reply: TokenReply | Error): TokenPair => {
  if (reply instanceof Error) throw reply;
  if (reply?.status !== 200) throw new Error(reply?.message ?? '');
  const accessToken = reply.access_token as string;
  decodeAndValidateToken(accessToken);
  return { accessToken, refreshToken: reply.refresh_token ?? '' };
};

type FailureAction = (text: string) => UnknownAction;

/** On a slow line somebody else may have signed in by another road: the late reply counts no more. */
const isTaken = () => select(({ auth: { isSignIn } }: { auth: AuthState }) => isSignIn);

/** Every road to a session ends here when it fails: tell the pupil, then clear the tokens. */
function* failing(failure: FailureAction, work: () => SagaIterator<void>): SagaIterator<void> {
  try {
    yield* work();
  } catch (thrown) {
    if (yield isTaken()) return;
    const text = toError(thrown).message;
    if (text) showAlert('Woops', text);
    yield put(failure(text));
  }
}

const form = ({ payload }: PayloadAction<SignInRecord>) =>
  failing(auth.signInFailure, function* signIn() {
    const tokens = acceptReply(yield call(loginWithUsername, payload));
    if (yield isTaken()) return;
    const { userName, password } = payload;
    yield put(auth.signInSuccess({ ...tokens, userName, password }));
  });

const signOnCode = ({ payload }: PayloadAction<SignOnCode>) =>
  failing(auth.signInSsoFailure, function* signIn() {
    const tokens = acceptReply(yield call(loginWithSocial, payload));
    if (!(yield isTaken())) yield put(auth.signInSsoSuccess(tokens));
  });

/** Sign-on pages hand over finished tokens: only the account itself is checked. */
const handOver =
  (success: (tokens: TokenPair) => UnknownAction, failure: FailureAction) =>
  ({ payload: { accessToken, refreshToken } }: PayloadAction<TokenPair>) =>
    failing(failure, function* signIn() {
      decodeAndValidateToken(accessToken);
      yield put(success({ accessToken, refreshToken }));
    });

export function* watchAuthAsync(): SagaIterator<void> {
  yield all([
    takeLatest(auth.signInForm, form),
    takeLatest(auth.signInSso, signOnCode),
    takeLatest(auth.signInTpHcm, handOver(auth.signInTpHcmSuccess, auth.signInTpHcmFailure)),
    takeLatest(
      auth.signInMicrosoft,
      handOver(auth.signInMicrosoftSuccess, auth.signInMicrosoftFailure),
    ),
  ]);
}
