import { askOutcome } from '../askOutcome';
import type { GoogleSignIn } from './types';

export const { signInWithGoogle, revokeGoogleAccess }: GoogleSignIn = {
  signInWithGoogle: () => askOutcome('Google'),
  revokeGoogleAccess: async () => {},
};
