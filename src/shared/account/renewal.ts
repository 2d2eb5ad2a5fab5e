const notNeeded = async (): Promise<boolean> => true;
let renew = notNeeded;

/**
 * The upkeep of the session hands this over while somebody is signed in, so that screens needn't know
 * it. Returns the function that takes it back.
 */
export const provideRenewal = (step: () => Promise<boolean>): (() => void) => {
  renew = step;
  return () => {
    renew = notNeeded;
  };
};

/**
 * Renews the access token if it is due, also one that lapsed while the phone slept. Tells whether the
 * store then has a token of the same pupil that the services take.
 */
export const tokenRenewed = (): Promise<boolean> => renew();
