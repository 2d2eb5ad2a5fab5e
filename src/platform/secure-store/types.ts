export type SecureStore = {
  get(key: string): Promise<string | null>;
  /** An empty value deletes the entry. */
  set(key: string, value: string): Promise<void>;
};
