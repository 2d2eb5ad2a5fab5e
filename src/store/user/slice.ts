import { createAction } from '@reduxjs/toolkit';
import type {
  LogoReply,
  PasswordChange,
  ProfileFields,
  StudentClass,
  TokenReply,
} from '../account/types';
import {
  asList,
  failureForms,
  requestAction,
  requestActions,
  requestReducer,
} from '../request/slice';
import { claimsOf, normalizeClaims, type UserClaims } from './claims';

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
export const grade = actions<{ token: string; gradeId: string }, TokenReply>(
  'updateGradeRequest',
  'updateGradeSuccess',
  'updateGradeFailure',
);
export const classes = actions<{ token: string }, StudentClass[]>(
  'fetchClassStudentAction',
  'fetchClassStudentSuccess',
  'fetchClassStudentFailed',
);

export const { action: updateProfileRequest } = profile;
export const { action: updateAvatarRequest } = avatar;
export const { action: updateGradeRequest } = grade;
export const { action: fetchClassStudentAction } = classes;

/** The claims of a new access token. */
export const setProfileUserAction = createAction<object>('users/setProfileUserAction');
export const changePasswordAction = requestAction<PasswordChange & { token: string }, TokenReply>(
  'users/changePasswordAction',
);
/** Asks for the school's logo. Every outcome is a success, with an address or without. */
export const getDataFeatureAction = requestAction<{ token: string }, LogoReply>(
  'users/getDataFeatureAction',
);
export const getLogoHeaderSuccess = createAction<{ url?: string }>('users/getLogoHeaderSuccess');

interface UserState {
  userJwt: UserClaims | null;
  loadingGrade: boolean;
  errorGrade: Error | '';
  urlLogo: string | undefined;
  loadingLogo: boolean;
  classStudent: StudentClass[];
}

const initialState: UserState = {
  userJwt: null,
  loadingGrade: false,
  errorGrade: '',
  urlLogo: '',
  loadingLogo: true,
  classStudent: [],
};

const newIdentity = ({ access_token }: TokenReply) => ({ userJwt: claimsOf(access_token) });

export const userReducer = requestReducer(initialState, (on, builder) => {
  on(profile, { success: newIdentity });
  on(avatar, { success: newIdentity });
  on(grade, {
    busy: 'loadingGrade',
    success: reply => ({ ...newIdentity(reply), errorGrade: '' }),
    failure: error => ({ errorGrade: error }),
  });
  on(classes, {
    request: { classStudent: [] },
    success: reply => ({ classStudent: asList(reply) }),
    failure: { classStudent: [] },
  });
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
    });
});
