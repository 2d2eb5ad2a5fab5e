export type GoogleClients = { webClientId: string; iosClientId: string };

export type GoogleSignIn = {
  /** The one-time code for the account service; nothing when the user turned back. */
  signInWithGoogle(clients: GoogleClients): Promise<string | undefined>;
  /** The next sign-in asks for the account again. */
  revokeGoogleAccess(): Promise<void>;
};
