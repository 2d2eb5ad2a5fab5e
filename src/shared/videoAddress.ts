import {
  VIDEO_DOMAIN,
  VIDEO_EMBED,
  VIDEO_LINK_DOMAIN,
  VIMEO_EMBED,
  VIMEO_SITE,
} from '@/shared/settings';

/** An id in a link as people share it. Two words where players are embedded are as long as an id. */
const LINKED = new RegExp(
  `(?:${VIDEO_LINK_DOMAIN}|${VIDEO_DOMAIN}/(?:shorts|live|embed))/(?!videoseries|live_stream)([\\w-]{11})(?![\\w-])|[?&]v=([\\w-]+)`,
);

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
export const videoAddress = (text: string): string | undefined => {
  const code = text.trim();
  if (code.startsWith(VIMEO_SITE)) return vimeoAddress(code);
  if (!['https', VIDEO_DOMAIN, VIDEO_LINK_DOMAIN].some(part => code.includes(part))) {
    const [bare] = /^[\w-]+/.exec(code) ?? [];
    return bare && VIDEO_EMBED + bare;
  }
  const [, short, named] = LINKED.exec(code) ?? [];
  const id = short ?? named;
  return id && VIDEO_EMBED + id;
};
