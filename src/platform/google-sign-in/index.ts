import type { GoogleClients, GoogleSignIn } from './types';

// Only who signs in with Google needs the package.
const load = () => {
  const google: typeof import('@react-native-google-signin/google-signin') = require('@react-native-google-signin/google-signin');
  return google.GoogleSignin;
};

let configured = false;
const service = (clients: GoogleClients) => {
  const google = load();
  if (!configured) {
    google.configure({
      ...clients,
      offlineAccess: true,
      forceCodeForRefreshToken: true,
      hostedDomain: '',
      accountName: '',
    });
    configured = true;
  }
  return google;
};

export const { signInWithGoogle, revokeGoogleAccess }: GoogleSignIn = {
  signInWithGoogle: async clients => {
    const google = service(clients);
    await google.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { data } = await google.signIn({ loginHint: '' });
    return (data?.user && data.serverAuthCode) || undefined;
  },
  revokeGoogleAccess: async () => {
    await load().revokeAccess();
  },
};
