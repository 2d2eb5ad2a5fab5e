import { isBrowser } from '@/platform/device-info';
import { FILM_PLAYERS, FRAMING_PAGES } from '@/shared/settings';
import { filmAddress } from './filmAddress';

/** Frames the film behind the "#" (page/player.ts). */
const PLAYER = `${FRAMING_PAGES}player.html#`;

const FRAMES = /(<iframe\b[^>]*?\ssrc\s*=\s*["']?)([^\s"'>]+)/gi;

/**
 * Players refuse a page that doesn't tell its web address, and on phones our pages have none: there
 * a page of ours at such an address frames the film.
 */
export const framedFilms = (html: string): string =>
  isBrowser
    ? html
    : html.replace(FRAMES, (whole, start: string, address: string) => {
        const film = filmAddress(address, FILM_PLAYERS);
        return film ? start + PLAYER + film : whole;
      });
