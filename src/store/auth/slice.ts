import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { AuthState, SignInRecord, SignOnCode, TokenPair } from './types';

const initialState: AuthState = {
  loading: false,
  isSignIn: false,
  token: '',
  refreshToken: '',
  rememberMe: false,
  userName: '',
  password: '',
};

const begin = <Payload>() => ({
  reducer: (state: AuthState) => {
    state.loading = true;
  },
  prepare: (payload: Payload) => ({ payload }),
});

const signIn = (state: AuthState, { payload }: PayloadAction<TokenPair>) => {
  state.loading = false;
  state.isSignIn = true;
  state.token = payload.accessToken;
  state.refreshToken = payload.refreshToken ?? '';
};

const clearTokens = (state: AuthState) => {
  state.loading = false;
  state.isSignIn = false;
  state.token = '';
  state.refreshToken = '';
};

const fail = {
  reducer: clearTokens,
  prepare: (payload: string) => ({ payload }),
};

const slice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    signInForm: begin<SignInRecord>(),
    signInSuccess: (
      state,
      action: PayloadAction<TokenPair & { userName: string; password: string }>,
    ) => {
      signIn(state, action);
      state.userName = state.rememberMe ? action.payload.userName : '';
      state.password = state.rememberMe ? action.payload.password : '';
    },
    signInFailure: fail,
    signInSso: begin<SignOnCode>(),
    signInSsoSuccess: signIn,
    signInSsoFailure: fail,
    signInMicrosoft: begin<TokenPair>(),
    signInMicrosoftSuccess: signIn,
    signInMicrosoftFailure: fail,
    signInTpHcmRequest: begin<TokenPair>(),
    signInTpHcmSuccess: signIn,
    signInTpHcmFailure: fail,
    updateTokenAction: (
      state,
      { payload }: PayloadAction<{ token: string; refreshToken?: string }>,
    ) => {
      state.token = payload.token;
      if (payload.refreshToken) state.refreshToken = payload.refreshToken;
    },
    changeRememberMe: state => {
      state.rememberMe = !state.rememberMe;
    },
    /** The remembered password comes from the secure store, after the other fields. */
    restorePassword: (state, { payload }: PayloadAction<string>) => {
      // An iPhone keeps it when the app is deleted: its next user must not find it.
      if (state.userName) state.password = payload;
    },
    /** The remembered password no longer opens the account. */
    forgetPassword: state => {
      state.password = '';
    },
    /** Nothing of the account is left to sign in to. */
    forgetAccount: state => {
      state.userName = '';
      state.password = '';
    },
    logOut: clearTokens,
  },
});

export const authReducer = slice.reducer;
export const {
  signInForm,
  signInSuccess,
  signInFailure,
  signInSso,
  signInSsoSuccess,
  signInSsoFailure,
  signInMicrosoft,
  signInMicrosoftSuccess,
  signInMicrosoftFailure,
  signInTpHcmRequest: signInTpHcm,
  signInTpHcmSuccess,
  signInTpHcmFailure,
  updateTokenAction,
  changeRememberMe,
  restorePassword,
  forgetPassword,
  forgetAccount,
  logOut,
} = slice.actions;

const isSignedIn = isAnyOf(
  signInSuccess,
  signInSsoSuccess,
  signInMicrosoftSuccess,
  signInTpHcmSuccess,
);

/** The access token that a server has just given. */
export const freshToken = (action: unknown): string | undefined => {
  if (isSignedIn(action)) return action.payload.accessToken;
  return updateTokenAction.match(action) ? action.payload.token : undefined;
};

export const endsSession = isAnyOf(
  logOut,
  signInFailure,
  signInSsoFailure,
  signInMicrosoftFailure,
  signInTpHcmFailure,
);
