/**
 * Writes values into an address so that none can change its shape; plain ids come out unchanged.
 *
 *     address`${API_BASE}api/tests/info/${testId}`
 *
 * A value that begins the template is a base address from the settings and stays as it is.
 */
export const address = (texts: TemplateStringsArray, ...values: unknown[]): string =>
  texts.reduce((written, text, position) => {
    const value = values[position - 1];
    const isBase = position === 1 && texts[0] === '';
    return written + (isBase ? String(value) : encodeURIComponent(String(value))) + text;
  });
