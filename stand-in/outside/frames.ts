/**
 * Pages of others that the app frames: the players of both video services, which tell what they were
 * asked for and talk to the page around them, and the online viewer of documents.
 */
import { html, redirect } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import { printedFrom } from '../homework/files.ts';
import { escapeHtml, webPage } from '../web-app/page.ts';

const open = { auth: false, headers: false } as const;

const frame = (title: string, style: string, content: string) =>
  html(`<!doctype html>
<html lang="vi">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>html, body { height: 100%; margin: 0; font: 13px system-ui, sans-serif } ${style}</style>
${content}
</html>`);

/** Each service has a language of its own. Like the real players, this one says nothing unasked. */
const TALK = `<script>
const film = document.querySelector('video');
const isYouTube = document.body.dataset.service === 'YouTube';
const say = message => parent.postMessage(JSON.stringify(message), '*');
const states = { ended: 0, play: 1, pause: 2 };
let wanted = [];
for (const event of Object.keys(states)) {
  film.addEventListener(event, () => {
    if (wanted.includes(event)) say(isYouTube ? { event: 'infoDelivery', info: { playerState: states[event] } } : { event });
  });
}
addEventListener('message', ({ data }) => {
  let message = {};
  try { message = JSON.parse(data) } catch {}
  const { event, func, method, value } = message;
  if (isYouTube && event === 'listening') {
    wanted = Object.keys(states);
    say({ event: 'initialDelivery', info: { playerState: film.paused ? -1 : 1 } });
  }
  if (!isYouTube && method === 'addEventListener') wanted.push(value);
  const command = isYouTube ? func : method;
  if (command === 'playVideo' || command === 'play') film.play();
  if (command === 'pauseVideo' || command === 'pause') film.pause();
});
if (!isYouTube) say({ event: 'ready' });
</script>`;

const player = (service: 'YouTube' | 'Vimeo', video: string, query: URLSearchParams) =>
  frame(
    `${service} ${video}`,
    `body { background: #0d1b3d; color: #fff }
     video { width: 100%; height: 100%; object-fit: contain }
     p { position: absolute; top: 8px; right: 8px; margin: 0; padding: 4px 10px; border-radius: 20px; background: #000a }`,
    `<body data-service="${service}"><video src="/storage/learning/parabola.mp4" controls playsinline muted
  ${query.get('autoplay') === '1' ? 'autoplay' : ''}></video><p>${service}: ${escapeHtml(video)}</p>${TALK}`,
  );

export const frameRoutes = routes('frames', {
  'GET vi/:id/maxresdefault.jpg': {
    ...open,
    handle: ({ params }) => redirect(`/storage/learning/${params.id}.png`),
  },
  'GET embed/:id': {
    ...open,
    handle: ({ params, query }) => player('YouTube', params.id, query),
  },
  'GET video/:id': {
    ...open,
    handle: ({ params, query }) =>
      player('Vimeo', [params.id, query.get('h') ?? []].flat().join('/'), query),
  },
  'GET watch': {
    ...open,
    query: ['v'],
    handle: ({ query }) =>
      html(webPage('YouTube', `<p>Trang của video <b>${escapeHtml(query.get('v') ?? '')}</b></p>`)),
  },
  'GET viewer': {
    ...open,
    query: ['url', 'embedded'],
    handle: ({ query }) => {
      const asked = query.get('url') ?? '';
      // As the real one, it takes an address without its beginning.
      const address = /^https?:/.test(asked) ? asked : `https://${asked}`;
      const name = decodeURIComponent(address.split(/[?#]/)[0]?.split('/').at(-1) ?? '');
      const isPicture = /\.(png|jpe?g)$/.test(name);
      // The real one draws the pages itself: in a frame that is held back a browser shows no PDF file.
      const pages = printedFrom(name);
      const drawn = pages ? ` srcdoc="${escapeHtml(pages)}"` : '';
      const shown = isPicture ? 'img alt=""' : `iframe title="Tài liệu"${drawn}`;
      // A browser would download these: only the real viewer draws them.
      const [, office] = /\.(docx?|pptx?|xlsx?)$/.exec(name) ?? [];
      return frame(
        name,
        `body { display: flex; flex-direction: column; background: #eceff5; color: #1d2b53 }
         p { margin: 0; padding: 10px 14px; background: #fff; box-shadow: 0 1px 4px #2b418233 }
         img { width: calc(100% - 24px); margin: 12px } h2 { margin: 40px auto } iframe { flex: 1; border: 0 }`,
        office
          ? `<body><p>${escapeHtml(name)}</p><h2>Tệp ${office.toUpperCase()}</h2>`
          : `<body><p>${escapeHtml(name)}</p><${shown} src="${escapeHtml(address)}">${isPicture ? '' : '</iframe>'}`,
      );
    },
  },
});
