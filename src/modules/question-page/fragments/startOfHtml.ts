/** What must stay whole: comments, tags, entities, formulas, characters of two code units. */
const WHOLE =
  /<!--[\s\S]*?-->|<\/?[a-z][^>]*>|&#?\w+;|\$\$[^<$]+\$\$|\$[^<$]+\$|\\\([^<]+?\\\)|\\\[[^<]+?\\\]|[\uD800-\uDBFF][\uDC00-\uDFFF]/gi;
const VOID = ['br', 'hr', 'wbr', 'input', 'source', 'col'];

/**
 * The first `length` code units of an HTML text, less if something would be cut in two, with its
 * open elements closed: an open one would reach into the rest of the page.
 */
export const startOfHtml = (text: string, length: number): string => {
  const open: string[] = [];
  let end = length;
  for (const { 0: part, index } of text.matchAll(WHOLE)) {
    if (index >= length) break;
    if (index + part.length > length) {
      end = index;
      break;
    }
    const [, slash, name = ''] = /^<(\/?)([a-z][\w-]*)/i.exec(part.toLowerCase()) ?? [];
    if (!name || VOID.includes(name)) continue;
    if (!slash) open.push(name);
    else if (open.includes(name)) open.length = open.lastIndexOf(name);
  }
  const closing = open.reverse().map(name => `</${name}>`);
  return text.slice(0, end) + closing.join('');
};
