/*
 * Serves simple pages for the parts of the web app that the app opens, and a large download for
 * measuring speed. A path without a page of its own gets one that names the path.
 */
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
    // Twelve million zero bytes, made anew for each request.
    handle: () => file(Buffer.alloc(12_000_000), 'application/octet-stream'),
  },
  'GET textbook/khoi-mon/:grade/:subject': {
    ...open,
    query: ['token'],
    // The links hold only a query, so they lead back to this same path with the token kept and
    // `bai` set. The page then shows that lesson's name in place of the prompt.
    handle: ({ params, query }) =>
      html(
        webPage(
          `Bài học tương tác: ${params.subject}`,
          `${['Bài 1: Khởi động', 'Bài 2: Khám phá', 'Bài 3: Luyện tập']
            .map(
              lesson =>
                `<a class="choice" href="?token=${encodeURIComponent(query.get('token') ?? '')}&bai=${encodeURIComponent(lesson)}">${escapeHtml(lesson)}<small>Lớp ${escapeHtml(params.grade.slice(1))}</small></a>`,
            )
            .join('')}<p>${escapeHtml(query.get('bai') ?? 'Chọn một bài để bắt đầu.')}</p>`,
        ),
      ),
  },
  'GET *page': { ...open, handle: ({ params }) => anyPage(params.page) },
});
