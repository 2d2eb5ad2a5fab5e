import { file, html } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import { escapeHtml, webPage } from './page.ts';

const open = { auth: false, headers: false } as const;

const anyPage = (path: string) =>
  html(webPage('Velmora trên web', `<p>Trang <b>/${escapeHtml(path)}</b> mở trong ứng dụng.</p>`));

export const webAppRoutes = routes('web', {
  'GET ': { ...open, handle: () => anyPage('') },
  'GET speed-test': {
    ...open,
    handle: () => file(Buffer.alloc(12_000_000), 'application/octet-stream'),
  },
  'GET *page': { ...open, handle: ({ params }) => anyPage(params.page) },
});
