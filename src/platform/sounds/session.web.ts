/** Browsers have no such mode. */
export const playAloud = async (): Promise<void> => {};
