/** Services of others that the app calls: world time, analytics collectors, deep links, stores. */
import { HttpError, html, redirect } from '../core/reply.ts';
import { routes } from '../core/routes.ts';
import { shortLinks } from './links.ts';

export const timeRoutes = routes('time', {
  'GET api/timezone/Asia/Ho_Chi_Minh': {
    auth: false,
    headers: false,
    // Reads the clock of the context, as the live lessons do, so the time told here agrees with
    // their statuses. Milliseconds become whole seconds.
    handle: ({ now }) => ({
      timezone: 'Asia/Ho_Chi_Minh',
      unixtime: Math.floor(now() / 1000),
    }),
  },
});

export const collectorRoutes = routes('collector', {
  'POST event': {
    auth: false,
    headers: false,
    query: ['token'],
    body: { schema: 'string', data: ['record'] },
    // Events pile up in db.events in the order they arrive, each batch after the one before.
    handle: ({ body, db }) => {
      db.events.push(...body.data);
      return {};
    },
  },
});

export const deepLinkRoutes = routes('deepLink', {
  'GET v1/url': {
    auth: 'optional',
    headers: false,
    query: ['url', 'branch_key'],
    handle: ({ query, db }) => {
      // Looked up by the whole address, not just the name at its end, so even an extra slash leads
      // to the 404.
      const link = db.links.get(query.get('url') ?? '');
      if (!link) throw new HttpError(404, 'No such link');
      return {
        data: {
          '+clicked_branch_link': true,
          $canonical_url: link.target,
          $marketing_title: link.title,
        },
      };
    },
  },
  /** A shortener of somebody else's. */
  'GET short/:name': {
    auth: false,
    headers: false,
    handle: ({ params, origin }) => {
      const target = shortLinks[params.name];
      if (!target) throw new HttpError(404, 'No such link');
      // A target beginning with "http" is used as it is; any other is taken as a path under the
      // web app of this origin.
      return redirect(target.startsWith('http') ? target : `${origin}/web/${target}`);
    },
  },
});

/**
 * Makes a complete route entry; as const keeps false from widening to boolean in its type.
 */
const appPage = (name: string) => ({
  auth: false as const,
  headers: false as const,
  handle: () => html(`<title>${name}</title><h1>${name}</h1>`),
});

export const storeRoutes = routes('store', {
  'GET lookup': {
    auth: false,
    headers: false,
    query: ['bundleId', 'country'],
    // The version comes from the same db.storeVersion as in the page below, so changing that value
    // moves both stores at once.
    handle: ({ db, query, origin }) => ({
      results: [
        {
          version: db.storeVersion,
          trackViewUrl: `${origin}/store/store/apps/details?id=${query.get('bundleId')}`,
        },
      ],
    }),
  },
  'GET zoom': appPage('Zoom'),
  'GET classin': appPage('ClassIn'),
  // The real page holds its data as one long list in a script.
  'GET store/apps/details': {
    auth: false,
    headers: false,
    query: ['id'],
    // The version is found by position, at data[1][0][0][0], so the depth of the brackets matters.
    handle: ({ db }) =>
      html(`<title>Velmora</title><h1>Velmora</h1>
<script>data = [null, [[["${db.storeVersion}"]], [[[35]], [[[24, "7.0"]]]]]]</script>`),
  },
});
