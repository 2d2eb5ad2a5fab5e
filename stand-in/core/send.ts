/*
 * Picks one of two ways to send a body: text may be gzipped, anything else may be cut to a byte
 * range. The ETag check comes first and ends the reply without a body. The headers are copied
 * before they are changed, because a cached reply can be sent many times.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { Reply } from './reply.ts';

const compress = promisify(gzip);
/**
 * Keyed by the Buffer object, so it helps only when the same buffer is sent again; a string body
 * becomes a new one each time.
 */
const compressed = new WeakMap<Buffer, Buffer>();
const TEXT = /^(text\/|application\/(json|javascript|xml)|image\/svg)/;

/** Sends a reply: gzip for text, "not modified", and the byte ranges that players of sound and film need. */
export async function send(request: IncomingMessage, response: ServerResponse, reply: Reply) {
  const headers: Record<string, string> = { ...reply.headers };
  let status = reply.status;
  let bytes = Buffer.isBuffer(reply.body) ? reply.body : Buffer.from(reply.body);
  const range = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '');

  if (headers.ETag && headers.ETag === request.headers['if-none-match']) {
    response.writeHead(304, headers).end();
    return;
  }
  if (TEXT.test(headers['Content-Type'] ?? '')) {
    headers.Vary = 'Accept-Encoding';
    if (bytes.length > 1000 && /\bgzip\b/.test(String(request.headers['accept-encoding']))) {
      const packed = compressed.get(bytes) ?? (await compress(bytes));
      compressed.set(bytes, packed);
      bytes = packed;
      headers['Content-Encoding'] = 'gzip';
    }
  } else if (status === 200 && bytes.length > 0) {
    headers['Accept-Ranges'] = 'bytes';
    if (range && (range[1] || range[2])) {
      const size = bytes.length;
      // For 2000 bytes, "bytes=-500" gives 1500 to 1999 and "bytes=0-99" gives the first hundred.
      const from = range[1] ? Number(range[1]) : Math.max(0, size - Number(range[2]));
      const to = range[1] && range[2] ? Math.min(Number(range[2]), size - 1) : size - 1;
      // A start past the end lands here: with 100 bytes, "bytes=100-" gives from 100 and to 99.
      if (from > to) {
        response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end();
        return;
      }
      status = 206;
      headers['Content-Range'] = `bytes ${from}-${to}/${size}`;
      bytes = bytes.subarray(from, to + 1);
    }
  }
  // Set last, as gzip and ranges both change the length.
  headers['Content-Length'] = String(bytes.length);
  response.writeHead(status, headers);
  response.end(request.method === 'HEAD' ? undefined : bytes);
}
