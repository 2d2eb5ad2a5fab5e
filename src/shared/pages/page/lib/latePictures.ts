/**
 * Phones refuse plain addresses, and Android takes one without a scheme for a file's. The sample services
 * on the developer's machine have no other.
 */
export const secured = (address: string): string =>
  address.replace(/^\s*(?:http:)?(?=\/\/(?!localhost))/, 'https:');

/** Written for a wide page: where the width has to give way, a fixed height would squeeze it. */
export const keepShape = ({ style }: HTMLImageElement): void => {
  if (style.width && style.height) style.height = 'auto';
};

/**
 * Word lowers a formula's picture by "top", for which a line makes no room: its box would cut the
 * denominators off. Kids' content places pictures so on purpose.
 */
export const keepInLine = (picture: HTMLImageElement): void => {
  const style = picture.closest<HTMLElement>('[style*="relative"]')?.style;
  if (!style?.top.endsWith('pt') || picture.closest('[type-answer="4"], [type-answer="5"]')) return;
  style.verticalAlign = `calc(-1 * ${style.top})`;
  style.top = '0';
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
    keepInLine(picture);
  }
};
