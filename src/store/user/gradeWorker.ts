import type { SagaIterator } from 'redux-saga';
import { call, put, race, take } from 'redux-saga/effects';
import { showAlert } from '@/platform/alert';
import { tryReadClaims } from '@/shared/account/claims';
import { isSchoolUser } from '@/shared/account/rules';
import { navigate } from '@/shared/navigation/navigationRef';
import { askingScreen } from '@/shared/navigation/players';
import type { TokenReply } from '../account/types';
import { logOut, updateTokenAction } from '../auth/slice';
import { currentToken } from '../http/token';
import { toError } from '../request/worker';
import { userAccountApi } from './api';
import { grade } from './slice';

const refused = () => new Error('Error update grade');

/**
 * A grade lives in the access token, so a new one brings a new session token. It is read before it
 * replaces the old one: an unreadable token would sign the pupil out.
 */
export function* changeGrade({ payload }: ReturnType<typeof grade.action>): SagaIterator<void> {
  const asker = askingScreen();
  try {
    const { reply, left }: { reply?: TokenReply; left?: unknown } = yield race({
      reply: call(userAccountApi.changeGrade, payload),
      left: take(logOut),
    });
    const token = reply?.status === 200 ? (reply.access_token ?? '') : '';
    const user = tryReadClaims(token)?.userId;
    // Whoever signed out or switched the account meanwhile must not be handed the old one back.
    if (left || (user && user !== tryReadClaims(currentToken())?.userId)) {
      yield put(grade.failure(refused()));
      return;
    }
    if (!reply || !user) throw refused();
    yield put(updateTokenAction({ token, refreshToken: reply.refresh_token }));
    yield put(grade.success(reply));
    if (asker.isOpen()) navigate(isSchoolUser(token) ? 'MainSchool' : 'MainStudent', {});
  } catch (thrown) {
    const error = toError(thrown);
    asker.tell(() => showAlert('Woops', error.message || 'Lỗi không xác định'));
    yield put(grade.failure(error));
  }
}
