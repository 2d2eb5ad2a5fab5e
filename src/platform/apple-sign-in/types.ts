export type AppleReply = {
  code: string | null;
  /** Apple's guess at the user: 0 has none, 1 unknown, 2 likely a real person. */
  realUserStatus?: number;
};

/** Rejects when the user turns back, too. */
export type SignInWithApple = () => Promise<AppleReply>;
