import { request } from 'node:http';

const bytesOf = async (body: unknown): Promise<Buffer | string | undefined> =>
  body instanceof Blob ? Buffer.from(await body.arrayBuffer()) : (body as string | undefined);

/** Real requests for tests: the test runner puts the phones' `fetch` in place of Node's own. */
export const nodeFetch = async (address: string, options: RequestInit = {}): Promise<Response> => {
  const { method = 'GET', signal } = options;
  const { 'Accept-Encoding': _, ...headers } = { ...options.headers } as Record<string, string>;
  const body = await bytesOf(options.body);
  // Without it Node sends the body of a DELETE unframed, and the server never sees it.
  if (body) headers['Content-Length'] = String(Buffer.byteLength(body));
  // Asking the system for "localhost" takes real time, of which tests with a fast clock have little.
  headers.Host = new URL(address).host;
  const local = { method, headers, hostname: '127.0.0.1', agent: false };
  return new Promise((resolve, reject) => {
    const sent = request(address, local, response => {
      const status = response.statusCode ?? 0;
      const chunks: Buffer[] = [];
      const whole = new Promise<string>((done, failed) => {
        response.on('data', chunk => chunks.push(chunk));
        response.on('end', () => done(Buffer.concat(chunks).toString()));
        response.on('error', failed);
      });
      // Nobody may ever read the body.
      whole.catch(() => undefined);
      resolve({
        status,
        ok: status >= 200 && status < 300,
        headers: { get: (name: string) => response.headers[name.toLowerCase()] ?? null },
        text: () => whole,
        json: async () => JSON.parse(await whole),
      } as Response);
    });
    sent.on('error', reject);
    signal?.addEventListener('abort', () => sent.destroy(new Error('Aborted')));
    sent.end(body);
  });
};
