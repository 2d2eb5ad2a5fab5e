import { BRANCH_API, BRANCH_KEY } from '@/shared/settings';
import { address } from '../http/address';
import { plain } from '../http/endpoints';

/** What a link points to; any field may be missing. */
export interface LinkData {
  $canonical_url?: string;
  $desktop_url?: string;
  $fallback_url?: string;
  $marketing_title?: string;
}

const lookUp = plain<{ link: string }, { data?: LinkData }>({
  url: ({ link }) => address`${BRANCH_API}v1/url?url=${link}&branch_key=${BRANCH_KEY}`,
  only200: true,
  token: 'none',
});

/** The deep-link service's record of a link. */
export const getDataBranchUrlInfo = (link: string) => lookUp({ link });
