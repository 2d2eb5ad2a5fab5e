/** The server's HTML names pictures that are to load late where browsers don't look. */
export const showLatePictures = (root: ParentNode): void => {
  for (const picture of Array.from(root.querySelectorAll<HTMLImageElement>('img[data-src]'))) {
    const address = picture.getAttribute('data-src');
    if (address) picture.src = address;
  }
};
