/**
 * Texts that web pages and the app send each other: fields joined by "---". Both ends use this
 * file, so it imports nothing.
 *
 *   page to app   key---value            the value as JSON, "undefined" for none
 *   app to page   key---value---extra    objects as JSON, everything else as plain text
 *
 * JSON never contains the separator: a pupil may well type "---" into an answer.
 */
const SEPARATOR = '---';

/** JSON for a field of any frame; the reader needs no unescaping of its own. */
export const jsonField = (value: unknown): string =>
  value === undefined ? 'undefined' : JSON.stringify(value).split(SEPARATOR).join('--\\u002d');

const plainField = (value: unknown): string =>
  typeof value === 'object' ? jsonField(value) : String(value);

/** The value of a JSON field; undefined for "undefined", no field and anything unreadable. */
export const readJsonField = (field: string | undefined): unknown => {
  if (field === undefined || field === 'undefined') return undefined;
  try {
    return JSON.parse(field);
  } catch {
    return undefined;
  }
};

/** At most `count` fields. The last one is all the rest, separators included. */
export const splitFrame = (frame: string, count = 2): string[] => {
  const fields: string[] = [];
  let rest = frame;
  while (fields.length < count - 1) {
    const end = rest.indexOf(SEPARATOR);
    if (end < 0) break;
    fields.push(rest.slice(0, end));
    rest = rest.slice(end + SEPARATOR.length);
  }
  return [...fields, rest];
};

export const encodeEvent = (key: string, value?: unknown): string =>
  key + SEPARATOR + jsonField(value);

export const decodeEvent = (frame: string): { key: string; value: unknown } => {
  const [key = '', field] = splitFrame(frame);
  return { key, value: readJsonField(field) };
};

export const encodeCommand = (key: string, value?: unknown, extra?: unknown): string =>
  [key, plainField(value), String(extra)].join(SEPARATOR);

/** The value as it was written: a page reads it with `readJsonField` where it expects JSON. */
export const decodeCommand = (frame: string): { key: string; value: string; extra: string } => {
  const [key = '', rest = ''] = splitFrame(frame);
  const end = rest.lastIndexOf(SEPARATOR);
  return end < 0
    ? { key, value: rest, extra: 'undefined' }
    : { key, value: rest.slice(0, end), extra: rest.slice(end + SEPARATOR.length) };
};

export type WebViewReference = {
  readonly current: { postMessage(message: string): void } | null | undefined;
};

/** Nothing is sent while the reference holds no web view. */
export const postMessageToWebView = (
  webView: WebViewReference,
  key: string,
  value?: unknown,
  extra?: unknown,
): void => webView.current?.postMessage(encodeCommand(key, value, extra));
