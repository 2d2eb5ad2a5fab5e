import { jsonForScript } from '@/shared/text/jsonForScript';

/** Finished HTML, which `html` puts in as it stands. It turns into its text by itself. */
export class Html {
  readonly text: string;

  constructor(text: string) {
    this.text = text;
  }

  toString(): string {
    return this.text;
  }
}

type Part = Html | string | number | boolean | null | undefined | Part[];

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** For text and for attributes in either kind of quotes. */
export const escapeHtml = (text: unknown): string =>
  String(text).replace(/[&<>"']/g, character => ENTITIES[character] ?? character);

const textOf = (part: Part): string => {
  if (part instanceof Html) return part.text;
  if (Array.isArray(part)) return part.map(textOf).join('');
  return part === undefined || part === null || typeof part === 'boolean' ? '' : escapeHtml(part);
};

/** Escapes every value but finished HTML; true, false, null and undefined give nothing. */
export const html = (strings: TemplateStringsArray, ...parts: Part[]): Html =>
  new Html(strings.reduce((text, next, index) => text + textOf(parts[index - 1]) + next));

/** HTML of our own. The server's goes through `served`, which mends it. */
export const raw = (text: string | null | undefined): Html => new Html(text ?? '');

export const nothing = raw('');

/** Class names; whatever is false or absent is left out. */
export const classes = (...names: (string | false | null | undefined)[]): string =>
  names.filter(Boolean).join(' ');

/** A built page script. It reads what it is given as `args`. */
export const script = (code: string, args?: object): Html =>
  raw(
    `<script>(function(args){'use strict';${code}})(${args ? jsonForScript(args) : ''});</script>\n`,
  );

/** A file of the web-asset folder. */
export const include = (file: string): Html => html`<script src="${file}"></script>\n`;

/** A built stylesheet. `variables` are custom properties ("--name") that it reads by `var()`. */
export const style = (sheet: string, variables?: Record<string, string>): Html => {
  const entries = Object.entries(variables ?? {}).map(([name, value]) => `${name}:${value}`);
  const root = entries.length > 0 ? `:root{${entries.join(';')}}` : '';
  return raw(`<style>${(root + sheet).replace(/<\//g, '<\\/')}</style>\n`);
};

/** An address as a stylesheet's value. */
export const cssUrl = (address: string): string => `url(${JSON.stringify(address)})`;
