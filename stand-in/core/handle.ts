/*
 * Takes a call from route lookup to reply. The route's row states what a request must bring, and
 * the checks run in a fixed order: address, method, sign-in, headers, query, then body. The first
 * failure throws an HttpError, so a handler runs only once all of them have passed.
 */
import type { IncomingMessage } from 'node:http';
import type { Account } from '../account/accounts.ts';
import { readToken } from '../account/tokens.ts';
import type { Db } from '../db.ts';
import type { Fault, Faults } from './faults.ts';
import { HttpError, json, Reply } from './reply.ts';
import type { createRouter } from './router.ts';
import type { Row } from './routes.ts';
import type { ServiceName } from './services.ts';
import { mismatch } from './shape.ts';

export interface Call {
  request: IncomingMessage;
  url: URL;
  bytes: Buffer;
  /** Parsed JSON, or undefined for an empty body. */
  body: unknown;
  service: ServiceName;
  rest: string;
  fault: Partial<Fault>;
}

function checkHeaders({ request }: Call, row: Row): void {
  if (row.headers === false) return;
  const { accept = '', 'content-type': type = '' } = request.headers;
  if (!accept.includes('application/json')) {
    throw new HttpError(400, 'Header "Accept" must be "application/json"');
  }
  // Routes that take raw bytes are excused from the JSON content type, but not from the Accept
  // header.
  if (!type.includes('application/json') && row.body !== 'bytes') {
    throw new HttpError(400, 'Header "Content-Type" must be "application/json"');
  }
  // Node gives header names in lower case, so the row's names are lowered before the lookup.
  const missing = row.headers?.find(name => request.headers[name.toLowerCase()] === undefined);
  if (missing) throw new HttpError(400, `Header "${missing}" is missing`);
}

function checkBearer({ request }: Call, row: Row, db: Db, now: number): Account | undefined {
  const { authorization } = request.headers;
  if (row.auth === false) {
    if (authorization) throw new HttpError(400, 'This address takes no "Authorization" header');
    return undefined;
  }
  // The handler has to read the token itself here: no account is passed on, even when the header
  // holds a valid one.
  if (row.auth === 'optional') return undefined;
  if (!authorization) throw new HttpError(401, 'Header "Authorization" is missing');
  const claims = readToken(authorization.replace(/^Bearer /, ''));
  // A refresh token is signed too, so the use must be checked to keep it from opening ordinary
  // endpoints.
  if (claims?.use !== 'access') throw new HttpError(401, 'The access token is not ours');
  if (claims.exp * 1000 <= now) throw new HttpError(401, 'The access token has expired');
  const account = db.accounts.find(one => one.userId === claims.userId);
  if (!account) throw new HttpError(401, 'The account no longer exists');
  return account;
}

/** Finds the endpoint, checks everything it states about its request, and runs it. */
export async function handle(
  call: Call,
  find: ReturnType<typeof createRouter>,
  db: Db,
  faults: Faults,
): Promise<Reply> {
  const { request, url, service, rest, body } = call;
  const match = find(service, request.method ?? '', rest);
  if (!match.route) {
    if (match.methods.length === 0) {
      const asked = `${request.method} ${service}/${rest}`;
      throw new HttpError(404, `No such address in allRoutes of stand-in/routes.ts: ${asked}`);
    }
    throw new HttpError(405, `This address takes ${match.methods.join(', ')}`);
  }
  const { row } = match.route;
  // A fault can move this clock: with clockOffset 60000, a token with 30 seconds left is already
  // refused.
  const now = () => Date.now() + (call.fault.clockOffset ?? 0);
  const account = checkBearer(call, row, db, now());
  checkHeaders(call, row);
  const absent = row.query?.find(key => !url.searchParams.has(key));
  if (absent) throw new HttpError(400, `Query key "${absent}" is missing`);
  // This is a message when something is wrong and falsy when all is well. A route without a body
  // shape refuses any bytes at all.
  const wrong = row.body
    ? mismatch(body, row.body)
    : call.bytes.length > 0 && 'This address takes no body';
  if (wrong) throw new HttpError(400, wrong);

  const answer = await row.handle({
    body: body as never,
    params: match.params as never,
    query: url.searchParams,
    headers: request.headers,
    bytes: call.bytes,
    // A getter, so the error comes only when a handler reads the account. Collecting the context
    // with a rest pattern, as in { ...who }, reads it too, so endpoints without sign-in must not
    // do that.
    get account() {
      if (!account) throw new Error('This endpoint asks for no sign-in, so it has no account');
      return account;
    },
    db,
    faults,
    now,
    origin: url.origin,
  });
  // A handler returns a Reply for its own status or type; anything else is sent as JSON with
  // status 200.
  return answer instanceof Reply ? answer : json(answer);
}
