import type { IncomingHttpHeaders } from 'node:http';

export interface LoggedRequest {
  method: string;
  path: string;
  query: string;
  headers: IncomingHttpHeaders;
  /** Parsed when it is JSON, else the text or `{ bytes }`. */
  body: unknown;
  /** 0 until answered, and for a connection that a fault dropped. */
  status: number;
  /** Why the request was wrong, in one line. */
  problem?: string;
}

export class RequestLog {
  requests: LoggedRequest[] = [];

  clear(): void {
    this.requests = [];
  }

  /** The requests to paths that hold this text, oldest first. */
  to(path: string, method?: string): LoggedRequest[] {
    return this.requests.filter(
      request => request.path.includes(path) && (!method || request.method === method),
    );
  }

  add(request: LoggedRequest): void {
    this.requests.push(request);
    // A stand-in left running for days must not fill the memory.
    if (this.requests.length > 5000) this.requests.splice(0, 1000);
  }
}
