export interface AuthState {
  /** A sign-in request is running. */
  loading: boolean;
  isSignIn: boolean;
  token: string;
  refreshToken: string;
  rememberMe: boolean;
  /** Remembered credentials: the first values of the sign-in form. */
  userName: string;
  password: string;
}

export const LOGIN_TYPE = { USERNAME: 'Username', GOOGLE: 'google', APPLE: 'apple' } as const;

export interface SignInRecord {
  userName: string;
  loginType: typeof LOGIN_TYPE.USERNAME;
  phoneNumber: string;
  password: string;
  rememberMe: boolean;
  openApp: 'VELMORA';
}

export interface SignOnCode {
  socialType: typeof LOGIN_TYPE.GOOGLE | typeof LOGIN_TYPE.APPLE;
  code: string;
  state: string;
}

export interface TokenPair {
  accessToken: string;
  /** The city's page may come back without one. */
  refreshToken: string | null;
}
