import { issueTokens } from '../account/tokens.ts';
import { html, redirect } from '../core/reply.ts';
import { type Context, routes } from '../core/routes.ts';
import { escapeHtml, webPage } from '../web-app/page.ts';

const open = { auth: false, headers: false } as const;

/** The web app's own origin: the app stops the page there and reads the tokens. */
const returnOrigin = (origin: string) => `http://web-app.localhost:${new URL(origin).port}`;

/** A sign-on page where a tap on a name signs in, in place of the provider's own form. */
function chooseAccount({ db }: Context, title: string, next: string) {
  const choices = db.accounts.map(
    ({ userId, displayName, purpose }) =>
      `<a class="choice" href="${next}?user=${userId}">${escapeHtml(displayName)}
        <small>${escapeHtml(purpose)}</small></a>`,
  );
  return html(webPage(title, `<p>Chọn một tài khoản mẫu:</p>${choices.join('')}`));
}

function goBack(
  { db, faults, origin, query }: Context,
  fields: ('access_token' | 'refresh_token')[],
) {
  const account = db.accounts.find(one => one.userId === query.get('user'));
  if (!account) return redirect(`${returnOrigin(origin)}/login?error=account`);
  const tokens = issueTokens(db.sessions, account, faults.tokenLife);
  const found = fields.map(field => `${field}=${encodeURIComponent(tokens[field])}`);
  return redirect(`${returnOrigin(origin)}/login?${found.join('&')}`);
}

export const signOnRoutes = routes('signOn', {
  'GET microsoft': {
    ...open,
    handle: context => chooseAccount(context, 'Đăng nhập Microsoft', '/sign-on/microsoft/done'),
  },
  'GET microsoft/done': { ...open, handle: context => goBack(context, ['access_token']) },

  'GET city/oauth-sso-hcm': {
    ...open,
    query: ['typeAcc', 'redirect', 'open_app', 'redirectDomain'],
    handle: ({ origin }) => ({ urlLogin: `${origin}/sign-on/city/login?client=velmora` }),
  },
  'GET city/login': {
    ...open,
    query: ['client', 'open_app'],
    handle: context => chooseAccount(context, 'Đăng nhập HCMEDU', '/sign-on/city/done'),
  },
  'GET city/done': {
    ...open,
    handle: context => goBack(context, ['access_token', 'refresh_token']),
  },
});
