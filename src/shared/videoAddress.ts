import {
  VIDEO_DOMAIN,
  VIDEO_EMBED,
  VIDEO_LINK_DOMAIN,
  VIMEO_EMBED,
  VIMEO_SITE,
} from '@/shared/settings';

const SHORT_LINK = `https://${VIDEO_LINK_DOMAIN}/`;

/**
 * The Vimeo player's address for "id/hash", as records hold it, or for a link as people share it:
 * whatever stands before, such as a showcase with an id of its own. Public videos have no hash.
 */
export const vimeoAddress = (code: string): string | undefined => {
  const [path = '', query = ''] = code.replace(VIMEO_SITE, '').split(/[?#]/);
  const [, id, inPath] = /(?:^|\/)(\d+)(?:\/+(\w+))?[\s/]*$/.exec(path) ?? [];
  const hash = inPath ?? /(?:^|&)h=(\w+)/.exec(query)?.[1];
  return id && `${VIMEO_EMBED}video/${id}${hash ? `?h=${hash}` : ''}`;
};

/**
 * The embedded player's address for a video id of the video service, or for a link to it or to
 * Vimeo as people share them. Nothing for another address.
 */
export const videoAddress = (code: string): string | undefined => {
  if (code.startsWith(VIMEO_SITE)) return vimeoAddress(code);
  if (!['https', VIDEO_DOMAIN, VIDEO_LINK_DOMAIN].some(part => code.includes(part))) {
    const [bare] = /^[\w-]+/.exec(code.trim()) ?? [];
    return bare && VIDEO_EMBED + bare;
  }
  const id =
    (code.startsWith(SHORT_LINK) &&
      /^([\w-]{11})\/?(?:[?#]|$)/.exec(code.slice(SHORT_LINK.length))?.[1]) ||
    /[?&]v=([\w-]+)/.exec(code)?.[1];
  return id && VIDEO_EMBED + id;
};
