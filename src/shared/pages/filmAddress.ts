/** Editors write players' addresses with or without a scheme, and YouTube has one without cookies. */
const bare = (address: string) =>
  address.replace(/^(https?:)?\/\/(www\.)?/i, '').replace(/^youtube-nocookie\./, 'youtube.');

/** A film's address at one of the players, which end in a slash; nothing for any other address. */
export const filmAddress = (address: string, players: string[]): string | undefined => {
  for (const player of players) {
    const [start, film] = [bare(player), bare(address)];
    const rest = film.slice(start.length);
    if (film.startsWith(start) && /^[\w-]*([?#]|$)/.test(rest)) return player + rest;
  }
  return undefined;
};
