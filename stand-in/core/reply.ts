/** A handler's answer when plain JSON with status 200 is not enough. */
export class Reply {
  readonly status: number;
  readonly body: string | Buffer;
  readonly headers: Record<string, string>;

  constructor(status: number, body: string | Buffer, headers: Record<string, string> = {}) {
    this.status = status;
    this.body = body;
    this.headers = headers;
  }
}

export const json = (value: unknown, status = 200) =>
  new Reply(status, JSON.stringify(value ?? null), {
    'Content-Type': 'application/json; charset=utf-8',
  });

export const html = (page: string, status = 200) =>
  new Reply(status, page, { 'Content-Type': 'text/html; charset=utf-8' });

export const file = (bytes: Buffer | string, type: string) =>
  new Reply(200, bytes, { 'Content-Type': type });

export const redirect = (address: string) => new Reply(302, '', { Location: address });

/** Ends a request with an HTTP status and the service's error form. */
export class HttpError extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}
