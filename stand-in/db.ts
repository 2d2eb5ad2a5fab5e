import { seedAccounts } from './account/accounts.ts';
import type { Session } from './account/tokens.ts';
import { seedProgress } from './progress/seed.ts';
import { seedFiles } from './storage/seed.ts';

/** Everything the services remember. One line per domain, each seeded by its own folder. */
export const createDb = () => ({
  accounts: seedAccounts(),
  sessions: new Map<string, Session>(),
  /** Object storage: key → file. */
  files: seedFiles(),
  /** What each pupil did, by user id. */
  progress: seedProgress(),
  /** What the analytics collectors were sent. */
  events: [] as unknown[],
  /** Shared links by their address. */
  links: new Map<string, { target: string; title: string }>(),
});

export type Db = ReturnType<typeof createDb>;
