/**
 * Comments, elements whose text is no HTML, declarations, tags, and whatever else begins with "<".
 * Quotes count as browsers count them: only behind an equals sign.
 */
export const BEGINNINGS =
  /<!--[\s\S]*?-->|<(script|style|textarea|title|xmp|iframe)(?=[\s/>])[\s\S]*?<\/\1(?=[\s/>])|<(?!!--|!\[CDATA)[!?][^>]*>|<\/?([a-z][\w:-]*)(?=[\s/>])((?:[^<>=$\\]|=\s*(?:"[^"]*"|'[^']*'|[^\s"'>][^\s>]*(?=[\s>])|(?=>)))*)>|</gi;

/** Tags of one letter; any other letter is a variable. */
const LETTERS = /^[abgipqsu]$/i;

/** Whether a text breaks off inside a formula that `rest` ends. */
const isInFormula = (text: string, rest: string): boolean => {
  const signs = text.replace(/\$\$/g, '$').split('$').length - 1;
  if (signs % 2 > 0) return /^[^<$]*\$/.test(rest);
  return text.search(/\\[([](?![\s\S]*\\[)\]])/) >= 0 && /^[^<]*?\\[)\]]/.test(rest);
};

/**
 * Writes "<" as an entity wherever it begins no tag: in "$a<b$", browsers would take the rest of the
 * sentence for attributes.
 */
export const escapeLessThan = (html: string): string => {
  let end = 0;
  return html.replace(
    BEGINNINGS,
    (whole: string, _text: string, name: string | undefined, attributes = '', at: number) => {
      const rest = html.slice(at + whole.length);
      const isSum = () =>
        isInFormula(html.slice(end, at), rest) ||
        (name?.length === 1 && (!LETTERS.test(name) || /[^\s/]/.test(attributes)));
      const isTag =
        whole.length > 1 &&
        (!name ||
          whole[1] === '/' ||
          attributes.includes('=') ||
          /^(br|img|wbr)$/i.test(name) ||
          !isSum() ||
          new RegExp(`</${name}[\\s>]`, 'i').test(rest));
      if (!isTag || name?.toLowerCase() === 'plaintext') return `&lt;${whole.slice(1)}`;
      end = at + whole.length;
      return whole;
    },
  );
};
