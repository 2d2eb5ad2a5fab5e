import { html } from '../core/reply.ts';
import { webPage } from '../web-app/page.ts';

const HOSTS = /^(kids-)?web-app\.localhost(:\d+)?$/;

/**
 * The web app's own hosts, where a sign-on ends. Phones never load this page: they read the tokens
 * from its address. A browser can't see the address of a framed page, so the page tells it.
 */
export const arrivalPage = (host = '') =>
  HOSTS.test(host)
    ? html(
        `${webPage('Velmora', '<p>Đang đăng nhập…</p>')}<script>
  window.parent.postMessage('velmora-page-at:' + location.href, '*');
</script>`,
      )
    : undefined;
