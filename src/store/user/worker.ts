import type { SagaIterator } from 'redux-saga';
import { takeLatest } from 'redux-saga/effects';
import { tryReadClaims } from '@/shared/account/claims';
import { accountActive } from '../account/actions';
import { accountApi } from '../account/api';
import type { LogoReply, TokenReply } from '../account/types';
import { logOut, updateTokenAction } from '../auth/slice';
import { currentToken } from '../http/token';
import { acceptList, isWithheld } from '../request/accept';
import { row, watchRequests } from '../request/worker';
import { userAccountApi } from './api';
import { claimsOf } from './claims';
import { changeGrade } from './gradeWorker';
import * as user from './slice';

/** Whoever waits gets the error itself. */
const rejectWith = (error: Error) => error;

/**
 * The pupil is read out of the session's token: the one that comes with a changed profile enters the
 * session, or the old name would be back at the next start.
 */
const renewSession = ({ access_token = '', refresh_token }: TokenReply) =>
  claimsOf(access_token).userId === tryReadClaims(currentToken())?.userId
    ? updateTokenAction({ token: access_token, refreshToken: refresh_token })
    : undefined;
const newIdentity = { mode: 'latest', endedBy: logOut, success: renewSession, rejectWith } as const;

const withStatus200 = ({ status, message }: TokenReply) => {
  if (status !== 200) throw new Error(message);
};

const logo = ({ status, url }: LogoReply) =>
  user.getLogoHeaderSuccess({ url: status ? url : undefined });

/** The progress watcher serves this request too: one dispatch sends it twice. */
export const classesRow = row(user.classes, {
  call: accountApi.getListClassStudent,
  accept: reply => {
    if (!isWithheld(reply)) acceptList(reply);
  },
  rejectWith,
});

const watchRows = watchRequests([
  row(user.profile, { call: accountApi.updateProfile, ...newIdentity }),
  row(user.avatar, { call: accountApi.updateAvatar, ...newIdentity }),
  row(accountActive, { call: userAccountApi.accountActive, rejectWith }),
  row(
    { action: user.changePasswordAction },
    { call: accountApi.changePassword, accept: withStatus200, rejectWith },
  ),
  row(
    { action: user.getDataFeatureAction },
    {
      call: accountApi.getLogoHeaderApi,
      success: logo,
      failure: () => logo({}),
      settle: 'none',
    },
  ),
  classesRow,
]);

export function* watchUserAsync(): SagaIterator<void> {
  yield takeLatest(user.updateGradeRequest, changeGrade);
  yield* watchRows();
}
