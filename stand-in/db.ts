import { seedAccounts } from './account/accounts.ts';
import type { Session } from './account/tokens.ts';
import type { StoredFile } from './storage/routes.ts';

/** Everything the services remember. One line per domain, each seeded by its own folder. */
export const createDb = () => ({
  accounts: seedAccounts(),
  sessions: new Map<string, Session>(),
  /** Object storage: key → file. */
  files: new Map<string, StoredFile>(),
});

export type Db = ReturnType<typeof createDb>;
