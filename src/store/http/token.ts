let readToken = (): string => '';

/** The store hands its token over at start, so that the transports needn't import the store. */
export const provideToken = (reader: () => string): void => {
  readToken = reader;
};

export const currentToken = (): string => readToken();
