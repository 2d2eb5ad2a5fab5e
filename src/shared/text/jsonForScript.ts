const ESCAPES: Record<string, string> = {
  '<': '\\u003c',
  '\u2028': '\\u2028',
  '\u2029': '\\u2029',
};

/** A value as a literal that may stand inside a page's script, whatever texts it holds. */
export const jsonForScript = (value: unknown): string =>
  (JSON.stringify(value) ?? 'undefined').replace(
    /[<\u2028\u2029]/g,
    character => ESCAPES[character] ?? character,
  );
