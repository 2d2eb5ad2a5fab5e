/** What a request body must look like: 'string', 'number?' (may be absent or null), nested records, [item] for lists. */
interface Kinds {
  string: string;
  number: number;
  boolean: boolean;
  /** An id that callers hold either as text or as a number. */
  id: string | number;
  list: unknown[];
  record: Record<string, unknown>;
  any: unknown;
}
type Kind = keyof Kinds;
export type Shape =
  Kind | `${Kind}?` | 'bytes' | readonly [Shape] | { readonly [key: string]: Shape };

export type TypeOf<S> = S extends `${infer K extends Kind}?`
  ? Kinds[K] | null | undefined
  : S extends Kind
    ? Kinds[S]
    : S extends readonly [infer Item]
      ? TypeOf<Item>[]
      : S extends object
        ? { [K in keyof S]: TypeOf<S[K]> }
        : undefined;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const accepts: Record<Kind, (value: unknown) => boolean> = {
  string: value => typeof value === 'string',
  number: value => typeof value === 'number',
  boolean: value => typeof value === 'boolean',
  id: value => typeof value === 'string' || typeof value === 'number',
  list: Array.isArray,
  record: isRecord,
  any: value => value !== undefined,
};

/** The first difference between a value and its shape in plain words, or nothing. */
export function mismatch(value: unknown, shape: Shape, at = 'body'): string | undefined {
  if (shape === 'bytes') return undefined;
  if (typeof shape === 'string') {
    const optional = shape.endsWith('?');
    const kind = (optional ? shape.slice(0, -1) : shape) as Kind;
    if (optional && (value === undefined || value === null)) return undefined;
    if (accepts[kind](value)) return undefined;
    return `${at} must be ${kind}, got ${value === undefined ? 'nothing' : JSON.stringify(value).slice(0, 60)}`;
  }
  if (Array.isArray(shape)) {
    if (!Array.isArray(value)) return `${at} must be a list`;
    for (const [index, item] of value.entries()) {
      const wrong = mismatch(item, shape[0], `${at}[${index}]`);
      if (wrong) return wrong;
    }
    return undefined;
  }
  if (!isRecord(value)) return `${at} must be a record`;
  const fields = shape as { readonly [key: string]: Shape };
  // First, since a misspelt field is missing too.
  const extra = Object.keys(value).find(key => !Object.hasOwn(fields, key));
  if (extra !== undefined) {
    return `${at} has the unknown field "${extra}"; it takes ${Object.keys(fields).join(', ')}`;
  }
  for (const [key, field] of Object.entries(fields)) {
    const wrong = mismatch(value[key], field, `${at}.${key}`);
    if (wrong) return wrong;
  }
  return undefined;
}
