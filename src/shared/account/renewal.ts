let renew = async (): Promise<boolean> => true;

/** The upkeep of the session hands this over, so that screens needn't know it. */
export const provideRenewal = (step: () => Promise<boolean>): void => {
  renew = step;
};

/**
 * Renews the access token if it is due, also one that lapsed while the phone slept. Tells whether the
 * services take the token that the store has then.
 */
export const tokenRenewed = (): Promise<boolean> => renew();
