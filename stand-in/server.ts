import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname } from 'node:path';
import { administer } from './core/admin.ts';
import { Faults } from './core/faults.ts';
import { handle } from './core/handle.ts';
import { type LoggedRequest, RequestLog } from './core/log.ts';
import { HttpError, json, Reply } from './core/reply.ts';
import { createRouter } from './core/router.ts';
import { send } from './core/send.ts';
import { findService } from './core/services.ts';
import { readStatic } from './core/static-files.ts';
import { createDb, type Db } from './db.ts';
import { allRoutes } from './routes.ts';
import { arrivalPage } from './sign-on/arrival.ts';

export interface StandInOptions {
  /** 0 takes any free port. */
  port?: number;
  /** The built web app, served at "/". */
  staticDir?: string;
  /** true: no lines on the console; 'problems': only the wrong requests. The log keeps all. */
  quiet?: boolean | 'problems';
}

export interface StandIn {
  url: string;
  port: number;
  db: Db;
  log: RequestLog;
  faults: Faults;
  /** Fresh sample data, no faults, an empty log. */
  reset: () => void;
  close: () => Promise<void>;
}

/** By the clock of whoever runs it: in tests, that may be a fast one. */
const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time));

const BODY_LIMIT = 100 * 1024 * 1024;

async function readBytes(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size > BODY_LIMIT) throw new HttpError(413, 'The body is larger than 100 MB');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

function parseBody(bytes: Buffer, type = ''): unknown {
  if (bytes.length === 0) return undefined;
  if (!/json|^text|^$/.test(type)) return { bytes: bytes.length, type };
  try {
    return JSON.parse(bytes.toString());
  } catch {
    return bytes.toString();
  }
}

function statusOf(error: unknown): number {
  if (error instanceof HttpError) return error.status;
  // A path that can't be decoded.
  return error instanceof URIError ? 400 : 500;
}

function allowOrigins(request: IncomingMessage, response: ServerResponse): void {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
  response.setHeader(
    'Access-Control-Allow-Headers',
    request.headers['access-control-request-headers'] ?? 'Authorization, Content-Type, Accept',
  );
  response.setHeader('Access-Control-Expose-Headers', 'ETag, Content-Range');
  response.setHeader('Access-Control-Max-Age', '600');
}

export async function startStandIn(options: StandInOptions = {}): Promise<StandIn> {
  const { port = 0, staticDir, quiet = false } = options;
  const host = process.env.STAND_IN_HOST ?? '127.0.0.1';
  const db = createDb();
  const log = new RequestLog();
  const faults = new Faults();
  const find = createRouter(allRoutes);
  let resets = 0;
  const reset = () => {
    resets += 1;
    Object.assign(db, createDb());
    faults.clear();
    log.clear();
  };

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { method = 'GET' } = request;
    const url = new URL(request.url ?? '/', `http://${request.headers.host ?? host}`);
    const bytes = await readBytes(request);
    const body = parseBody(bytes, request.headers['content-type']);
    if (url.pathname.startsWith('/__stand-in/')) {
      await send(request, response, administer(method, url, body, { log, faults, reset }));
      return;
    }

    const found = findService(url.pathname);
    const arrival = !found && arrivalPage(request.headers.host);
    if (arrival) {
      await send(request, response, arrival);
      return;
    }
    // The app keeps what its question pages load in a folder that is named like the web service.
    const isPageFile = found?.service === 'web' && extname(url.pathname) !== '';
    if (!found || isPageFile) {
      const page =
        staticDir && /GET|HEAD/.test(method) && (await readStatic(staticDir, url.pathname));
      if (page) {
        await send(request, response, page);
        return;
      }
    }

    const entry: LoggedRequest = {
      method,
      path: url.pathname,
      query: url.search,
      headers: request.headers,
      body,
      status: 0,
    };
    log.add(entry);
    const fault = faults.take(method, url.pathname);
    const begun = resets;
    if (fault.delay) await wait(fault.delay);
    const hangUp = () => {
      // A browser sends a request again by itself for each waiting connection that it could try.
      server.closeIdleConnections();
      request.socket.destroy();
    };
    // What was meant for the old data must not arrive in the fresh.
    if (fault.drop === 'request' || begun !== resets) return hangUp();

    let reply: Reply;
    try {
      if (fault.status) throw new HttpError(fault.status, 'A switched-on fault');
      if (!found) throw new HttpError(404, 'No service has this path');
      reply = await handle({ request, url, bytes, body, ...found, fault }, find, db, faults);
    } catch (error) {
      const status = statusOf(error);
      if (status === 500 && !(error instanceof HttpError)) console.error(error);
      entry.problem = String((error as Error).message);
      reply = json({ status, message: entry.problem }, status);
    }
    if (fault.drop === 'reply') return hangUp();
    if (fault.malformed) {
      const text = reply.body.toString();
      reply = new Reply(reply.status, text.slice(0, Math.ceil(text.length / 2)), reply.headers);
    }
    entry.status = reply.status;
    const line = `${reply.status} ${method} ${url.pathname}`;
    if (entry.problem && quiet !== true) console.error(`${line}: ${entry.problem}`);
    if (!entry.problem && !quiet) console.log(line);
    await send(request, response, reply);
  }

  const server = createServer((request, response) => {
    allowOrigins(request, response);
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    answer(request, response).catch(error => {
      const status = statusOf(error);
      if (status === 500 && !request.destroyed) console.error(error);
      if (response.headersSent) response.destroy();
      else response.writeHead(status).end(JSON.stringify({ status, message: error.message }));
    });
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  const { port: taken } = server.address() as AddressInfo;

  return {
    url: `http://localhost:${taken}`,
    port: taken,
    db,
    log,
    faults,
    reset,
    close: () =>
      new Promise(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
