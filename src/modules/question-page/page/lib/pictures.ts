/** The server's HTML may name a picture where browsers don't look, or by an address phones refuse. */
export const showPictures = (pictures: JQuery<HTMLImageElement>): void => {
  pictures.each((_, picture) => {
    const address = picture.getAttribute('data-src') || picture.getAttribute('src');
    const secure = address?.replace('http:', 'https:');
    if (secure && secure !== picture.getAttribute('src')) picture.setAttribute('src', secure);
  });
};
