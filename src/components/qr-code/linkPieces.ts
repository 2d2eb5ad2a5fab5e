/**
 * An address behind its "://", split at "/": the host first, the id mostly last. Neither query nor
 * closing "/" gets into them.
 */
export const linkPieces = (url: string): string[] | undefined => {
  const [, path] = /:\/\/([^?#]*)/.exec(url) ?? [];
  return path?.replace(/\/+$/, '').split('/');
};
