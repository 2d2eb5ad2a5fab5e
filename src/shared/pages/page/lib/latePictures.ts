/** Phones refuse plain addresses. The sample services on the developer's machine have no other. */
export const secured = (address: string): string =>
  address.replace(/http:(?!\/\/localhost)/, 'https:');

/** Written for a wide page: where the width has to give way, a fixed height would squeeze it. */
export const keepShape = ({ style }: HTMLImageElement): void => {
  if (style.width && style.height) style.height = 'auto';
};

/** The server's HTML may name a picture where browsers don't look, or by an address phones refuse. */
export const showLatePictures = (root: ParentNode): void => {
  for (const picture of Array.from(root.querySelectorAll('img'))) {
    const now = picture.getAttribute('src');
    const address = picture.getAttribute('data-src') || now;
    const secure = address && secured(address);
    if (secure && secure !== address) {
      // Some have no other: a browser may still show them.
      const showAsWritten = () => picture.setAttribute('src', address);
      picture.addEventListener('error', showAsWritten, { once: true });
    }
    if (secure && secure !== now) picture.setAttribute('src', secure);
    keepShape(picture);
  }
};
