import type { IncomingHttpHeaders } from 'node:http';
import type { Account } from '../account/accounts.ts';
import type { Db } from '../db.ts';
import type { Faults } from './faults.ts';
import type { ServiceName } from './services.ts';
import type { Shape, TypeOf } from './shape.ts';

type ParamNames<Path> = Path extends `${infer Head}/${infer Rest}`
  ? ParamNames<Head> | ParamNames<Rest>
  : Path extends `:${infer Name}` | `*${infer Name}`
    ? Name
    : never;

export interface Context<Path = string, Body = unknown> {
  body: Body;
  /** ":name" and "*rest" of the path, decoded. */
  params: { [Name in ParamNames<Path>]: string };
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** The body as it came, for files. */
  bytes: Buffer;
  /** Whose bearer token came along; reading it on an `auth: false` row is an error. */
  account: Account;
  db: Db;
  faults: Faults;
  /** Server time in ms; a clock fault shifts it. */
  now: () => number;
  /** "http://host:port" as the caller reached us, for addresses in answers. */
  origin: string;
}

export interface Row<Path = string, S = Shape | undefined> {
  /** Default: a valid bearer token. false: none may be sent. 'optional': both are fine. */
  auth?: false | 'optional';
  /** The exact JSON body; without it none may be sent. 'bytes': a file of any kind. */
  body?: S;
  /** Query keys that must be there. */
  query?: string[];
  /** Header names needed besides the standard ones; false: a plain request without any. */
  headers?: string[] | false;
  handle: (context: Context<Path, TypeOf<S>>) => unknown;
}

export interface Route {
  service: ServiceName;
  method: string;
  path: string;
  row: Row;
}

/** The endpoints of one service: 'GET api/thing/:id' → row. */
export function routes<const T extends Record<string, unknown>>(
  service: ServiceName,
  table: { [Key in keyof T]: Row<Key extends `${string} ${infer Path}` ? Path : never, T[Key]> },
): Route[] {
  return Object.entries(table).map(([key, row]) => {
    const [method = '', path = ''] = key.split(' ');
    return { service, method, path, row: row as unknown as Row };
  });
}
