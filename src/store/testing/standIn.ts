import { sampleAccounts, seedAccounts } from '../../../stand-in/account/accounts.ts';
import { issueTokens } from '../../../stand-in/account/tokens.ts';
import { type StandIn, startStandIn } from '../../../stand-in/server.ts';
import { provideToken } from '../http/token';
import { nodeFetch } from './nodeFetch';

/** Where the settings point unless a deployment says otherwise. */
const USUAL_ADDRESS = /^http:\/\/localhost:4010\b/;

/** A valid access token of a sample account. */
export const tokenOf = (userName: string): string => {
  const account = seedAccounts().find(one => one.userName === userName);
  if (!account) {
    throw new Error(`No “${userName}” among ${sampleAccounts.map(one => one.userName).join(', ')}`);
  }
  return issueTokens(new Map(), account, 3_600).access_token;
};

export interface World {
  server: StandIn;
  /** The pupil's access token, also given to the transports as the store's. */
  token: string;
}

/** The stand-in services inside this test file, fresh for every test, with a pupil signed in. */
export const withStandIn = (userName = 'truong9'): World => {
  const world = { token: tokenOf(userName) } as World;
  const usualFetch = globalThis.fetch;

  beforeAll(async () => {
    world.server = await startStandIn({ quiet: true });
    globalThis.fetch = (address, options) =>
      nodeFetch(String(address).replace(USUAL_ADDRESS, world.server.url), options);
    provideToken(() => world.token);
  });
  afterEach(() => world.server.reset());
  afterAll(async () => {
    globalThis.fetch = usualFetch;
    await world.server.close();
  });
  return world;
};
