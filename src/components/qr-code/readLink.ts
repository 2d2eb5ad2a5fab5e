import { isBrowser } from '@/platform/device-info';
import { LINK_DOMAIN, URL_APP } from '@/shared/settings';
import { getDataBranchUrlInfo, type LinkData, unShortUrl } from '@/store/deep-link/api';
import { NETWORK_ERROR } from '@/store/http/transports';
import { linkPieces, linkTexts } from './linkPieces';
import type { DeepLinkInfo } from './types';

const infoOf = (link: LinkData | undefined): DeepLinkInfo | undefined => {
  if (!link) return undefined;
  const { canonical, desktop, fallback, title } = linkTexts(link);
  const url = canonical || fallback || desktop;
  if (!url) throw new Error('Url deeplink not exists!');
  return { url, data: linkPieces(url), marketing_title: title };
};

const lookUp = async (link: string) => infoOf((await getDataBranchUrlInfo(link)).data);

/**
 * Phones refuse the app all addresses without encryption, and a browser keeps most other sites from it.
 * Opened as pages they come.
 */
const UNREADABLE = isBrowser ? /^\s*https?:\/\/[^\s/]/i : /^\s*http:/i;
const follow = (link: string) =>
  unShortUrl(link).catch((error: Error) => {
    if (UNREADABLE.test(link) && error.message.endsWith(NETWORK_ERROR)) return link;
    throw error;
  });

/** What the text of a QR code leads to; nothing where the link service knows the link but no target. */
export const readLink = async (text: string): Promise<DeepLinkInfo | undefined> => {
  if (!text) throw new Error('Invalid QR code: No data found.');
  if (text.includes(LINK_DOMAIN)) return lookUp(text);
  const target = await follow(text);
  if (target.includes(LINK_DOMAIN)) return lookUp(target);
  if (target.includes(URL_APP)) return infoOf({ $canonical_url: target });
  return { url: text, data: null, marketing_title: '' };
};
