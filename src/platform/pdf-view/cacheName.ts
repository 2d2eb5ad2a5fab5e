import sha1 from 'crypto-js/sha1';

const SIGNED = /[?&](X-Amz-|X-Goog-)?Signature=/i;

/**
 * The file's name in the cache. Storage signs each address anew, so what follows the file's own
 * address must not count there; elsewhere it may say which document it is.
 */
export const cacheName = (address: string): string =>
  `${sha1(SIGNED.test(address) ? address.replace(/\?.*/s, '') : address)}.pdf`;
