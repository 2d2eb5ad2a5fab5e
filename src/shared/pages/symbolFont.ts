/** What the font "Symbol" shows in place of " " to "~", and of "€" (160) to "þ" (254). */
const SIGNS = [
  ' !∀#∃%&∋()∗+,−./0123456789:;<=>?≅ΑΒΧΔΕΦΓΗΙϑΚΛΜΝΟΠΘΡΣΤΥςΩΞΨΖ[∴]⊥_‾αβχδεφγηιϕκλμνοπθρστυϖωξψζ{|}∼',
  '€ϒ′≤⁄∞ƒ♣♦♥♠↔←↑→↓°±″≥×∝∂•÷≠≡≈…⏐⎯↵ℵℑℜ℘⊗⊕∅∩∪⊃⊇⊄⊂⊆∈∉∠∇®©™∏√⋅¬∧∨⇔⇐⇑⇒⇓◊〈®©™∑⎛⎜⎝⎡⎢⎣⎧⎨⎩⎪\uf8ff〉∫⌠⎮⌡⎞⎟⎠⎤⎥⎦⎫⎬⎭',
] as const;

/** Letters that editors write by name, where the font has signs of mathematics. */
const NAMED = new Map(
  'pound:£ yen:¥ reg:® deg:° plusmn:± sup3:³ acute:´ middot:· sup1:¹ ordm:º raquo:» Ccedil:Ç Egrave:È Icirc:Î ETH:Ð Ucirc:Û THORN:Þ ograve:ò'
    .split(' ')
    .map(pair => pair.split(':') as [string, string]),
);

/**
 * What stands in fonts of pictures, which have the same codes; a letter alone in the font "Symbol";
 * and the codes that Word writes for such a letter in any font.
 */
const LETTERS =
  /(?:dings|Awesome|class="fa)[^<>]*>[^<]*|(<(?:span|font)\s(?:[^>]*[\s"';=])?(?:face=|(?:mso-symbol-)?font-family:)(?:[\s"']|&quot;)*Symbol\b[^>]*>\s*)([!-~\xa0-\xfe]|&(\w+);)(?=\s*<)|[\uf020-\uf0fe]|&#(?:x(f0[\da-f]{2})|(61\d{3}));/gi;

const signOf = (code: number): string | undefined =>
  code < 160 ? SIGNS[0][code - 32] : SIGNS[1][code - 160];

/** Phones lack the font "Symbol", by which Word writes "≥", "≠" and "π": they get these signs themselves. */
export const withoutSymbolFont = (html: string): string =>
  html.replace(
    LETTERS,
    (
      whole: string,
      tag?: string,
      letter?: string,
      name?: string,
      hex?: string,
      decimal?: string,
    ) => {
      const written = tag ? (name ? NAMED.get(name) : letter) : whole.length === 1 && whole;
      const code = written ? written.charCodeAt(0) & 0xff : Number(decimal ?? `0x${hex}`) - 0xf000;
      const sign = signOf(code);
      return sign ? `${tag ?? ''}${sign.replace('&', '&amp;').replace('<', '&lt;')}` : whole;
    },
  );
