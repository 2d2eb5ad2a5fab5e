import { isSigned, sign } from '../account/tokens.ts';
import { file, HttpError, Reply } from '../core/reply.ts';
import { routes } from '../core/routes.ts';

const HOUR = 3_600_000;

/** An address that takes a PUT for an hour; without its query it reads the file. */
export function presign(origin: string, key: string, now = Date.now()): string {
  const expires = now + HOUR;
  const signature = sign(`PUT ${key} ${expires}`);
  const path = key.split('/').map(encodeURIComponent).join('/');
  return `${origin}/storage/${path}?expires=${expires}&signature=${signature}`;
}

export const storageRoutes = routes('storage', {
  'GET *key': {
    auth: false,
    headers: false,
    handle: ({ params, db }) => {
      const found = db.files.get(params.key);
      // Like real object storage, which tells nobody what it lacks.
      const status = /^(answers|exam\/answer)\//.test(params.key) ? 403 : 404;
      if (!found) throw new HttpError(status, `No file "${params.key}"`);
      const reply = file(found.bytes, found.type);
      if (found.modified) reply.headers['Last-Modified'] = new Date(found.modified).toUTCString();
      return reply;
    },
  },

  'PUT *key': {
    auth: false,
    headers: false,
    body: 'bytes',
    query: ['expires', 'signature'],
    handle: ({ params, query, bytes, headers, db, now }) => {
      const expires = query.get('expires') ?? '';
      if (!isSigned(`PUT ${params.key} ${expires}`, query.get('signature') ?? '')) {
        throw new HttpError(403, 'The signature does not fit this address');
      }
      if (Number(expires) < now()) throw new HttpError(403, 'The address has run out');
      const type = headers['content-type'] ?? 'application/octet-stream';
      db.files.set(params.key, { bytes, type, modified: now() });
      return new Reply(200, '');
    },
  },
});
