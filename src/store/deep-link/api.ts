import { BRANCH_API, BRANCH_KEY } from '@/shared/settings';
import { webAddress } from '@/shared/webAddress';
import { address } from '../http/address';
import { timed } from '../http/endpoints';
import { fetchTimeout, NETWORK_ERROR } from '../http/transports';

/** What a link points to. Anybody can make one: any field may be missing, or be anything. */
export type LinkData = Record<string, unknown>;

// The scanner's buttons wait for it.
const lookUp = timed<{ link: string }, { data?: LinkData }>({
  url: ({ link }) => address`${BRANCH_API}v1/url?url=${link}&branch_key=${BRANCH_KEY}`,
  only200: true,
  token: 'none',
});

/** Where a link finally leads. */
export const unShortUrl = async (link: string): Promise<string> => {
  try {
    // No page of ours stands behind a file or a script.
    if (!webAddress(link)) throw new Error(NETWORK_ERROR);
    const response = await fetchTimeout(link);
    // Only its address is wanted, however large the page.
    void response.body?.cancel().catch(() => undefined);
    if (!response.ok) {
      throw new Error(`Request failed with status ${response.status}: ${response.statusText}`);
    }
    if (!response.url) throw new Error('Failed to resolve the URL.');
    return response.url;
  } catch (error) {
    const reason = (error instanceof Error && error.message) || 'Unknown error occurred';
    throw new Error(`Error unshortening link: ${reason}`, { cause: error });
  }
};

/** The deep-link service's record of a link. */
export const getDataBranchUrlInfo = (link: string) => lookUp({ link });
