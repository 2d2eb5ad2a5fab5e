import type { SagaIterator } from 'redux-saga';
import { takeLatest } from 'redux-saga/effects';
import { accountActive } from '../account/actions';
import { accountApi } from '../account/api';
import type { LogoReply, TokenReply } from '../account/types';
import { row, watchRequests } from '../request/worker';
import { userAccountApi } from './api';
import { changeGrade } from './gradeWorker';
import * as user from './slice';

/** Whoever waits gets the error itself. */
const rejectWith = (error: Error) => error;

const withStatus200 = ({ status, message }: TokenReply) => {
  if (status !== 200) throw new Error(message);
};

const logo = ({ status, url }: LogoReply) =>
  user.getLogoHeaderSuccess({ url: status ? url : undefined });

/** The progress watcher serves this request too: one dispatch sends it twice. */
export const classesRow = row(user.classes, {
  call: accountApi.getListClassStudent,
  rejectWith,
});

const watchRows = watchRequests([
  row(user.profile, { call: accountApi.updateProfile, mode: 'latest', rejectWith }),
  row(user.avatar, { call: accountApi.updateAvatar, mode: 'latest', rejectWith }),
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
