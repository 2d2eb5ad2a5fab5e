import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { REHYDRATE } from 'redux-persist';
import type {
  LogoReply,
  PasswordChange,
  ProfileFields,
  StudentClass,
  TokenReply,
} from '../account/types';
import { endsSession, freshToken } from '../auth/slice';
import type { AuthState } from '../auth/types';
import { failureForms, requestAction, requestActions, requestReducer } from '../request/slice';
import { claimsOf, normalizeClaims, tryClaimsOf, type UserClaims } from './claims';

const actions = requestActions('users/', failureForms.error);

export const profile = actions<ProfileFields, TokenReply>(
  'updateProfileRequest',
  'updateProfileSuccess',
  'updateProfileFailure',
);
export const avatar = actions<{ imageBase64: string; extFile: string }, TokenReply>(
  'updateAvatarRequest',
  'updateAvatarSuccess',
  'updateAvatarFailure',
);
export const grade = actions<{ token?: string; gradeId: string }, TokenReply>(
  'updateGradeRequest',
  'updateGradeSuccess',
  'updateGradeFailure',
);
export const classes = actions<{ token?: string }, StudentClass[]>(
  'fetchClassStudentAction',
  'fetchClassStudentSuccess',
  'fetchClassStudentFailed',
);

export const { action: updateProfileRequest } = profile;
export const { action: updateAvatarRequest } = avatar;
export const { action: updateGradeRequest } = grade;
export const { action: fetchClassStudentAction } = classes;

/** Claims that come without a token: those of a new one enter by themselves. Public, unused here. */
export const setProfileUserAction = createAction<object>('users/setProfileUserAction');
export const changePasswordAction = requestAction<PasswordChange & { token?: string }, TokenReply>(
  'users/changePasswordAction',
);
/** Asks for the school's logo. Every outcome is a success, with an address or without. */
export const getDataFeatureAction = requestAction<{ token?: string }, LogoReply>(
  'users/getDataFeatureAction',
);
export const getLogoHeaderSuccess = createAction<{ url?: string }>('users/getLogoHeaderSuccess');

interface UserState {
  /** Who is signed in, from the very action that brings the access token. */
  userJwt: UserClaims | null;
  loadingGrade: boolean;
  urlLogo: string | undefined;
  loadingLogo: boolean;
  classStudent: StudentClass[];
  // Nothing here reads this: it belongs to the store's public shape.
  errorGrade: Error | '';
}

const initialState: UserState = {
  userJwt: null,
  loadingGrade: false,
  errorGrade: '',
  urlLogo: '',
  loadingLogo: true,
  classStudent: [],
};

/** The session's access token after an action; undefined when it stays the same. */
const tokenAfter = (action: UnknownAction): string | undefined => {
  if (endsSession(action)) return '';
  if (action.type !== REHYDRATE) return freshToken(action);
  // The record of the last launch; none at the first.
  return (action.payload as { auth?: AuthState } | undefined)?.auth?.token;
};

const newIdentity = ({ access_token }: TokenReply) => ({ userJwt: claimsOf(access_token) });

export const userReducer = requestReducer(initialState, (on, builder) => {
  on(grade, {
    busy: 'loadingGrade',
    success: reply => ({ ...newIdentity(reply), errorGrade: '' }),
    failure: error => ({ errorGrade: error }),
  });
  on(classes, { request: { classStudent: [] }, keeps: 'classStudent' });
  builder
    .addCase(setProfileUserAction, (state, { payload }) => {
      state.userJwt = normalizeClaims(payload);
    })
    .addCase(getDataFeatureAction, state => {
      state.loadingLogo = true;
    })
    .addCase(getLogoHeaderSuccess, (state, { payload }) => {
      state.urlLogo = payload.url;
      state.loadingLogo = false;
    })
    .addMatcher(
      (action: UnknownAction) => tokenAfter(action) !== undefined,
      (state, action) => {
        state.userJwt = tryClaimsOf(tokenAfter(action));
      },
    );
});
