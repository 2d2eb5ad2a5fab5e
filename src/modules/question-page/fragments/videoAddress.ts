import { VIDEO_DOMAIN, VIDEO_EMBED, VIDEO_LINK_DOMAIN } from '@/shared/settings';

const SHORT_LINK = `https://${VIDEO_LINK_DOMAIN}/`;

/** The embedded player's address for a video id or for the address under which people share it. */
export const videoAddress = (code: string): string => {
  if (!['https', VIDEO_DOMAIN, VIDEO_LINK_DOMAIN].some(part => code.includes(part))) {
    return VIDEO_EMBED + code.split('&')[0];
  }
  const id =
    (code.startsWith(SHORT_LINK) && /^[\w-]{11}$/.exec(code.slice(SHORT_LINK.length))?.[0]) ||
    /[?&]v=([^&#]*)/.exec(code)?.[1];
  // The frame then stays empty.
  return id ? VIDEO_EMBED + id : 'null';
};
