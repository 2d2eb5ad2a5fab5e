import type { LinkData } from '@/store/deep-link/api';

/**
 * An address behind its "://", split at "/": the host first, the id mostly last. Neither query nor
 * closing "/" gets into them.
 */
export const linkPieces = (url: string): string[] | undefined => {
  const [, path] = /:\/\/([^?#]*)/.exec(url) ?? [];
  return path?.replace(/\/+$/, '').split('/');
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

export const linkTexts = (link: LinkData) => ({
  canonical: textOf(link.$canonical_url),
  desktop: textOf(link.$desktop_url),
  fallback: textOf(link.$fallback_url),
  title: textOf(link.$marketing_title),
});
