/** Services of others that the app calls: world time, analytics collectors, deep links. */
import { HttpError } from '../core/reply.ts';
import { routes } from '../core/routes.ts';

export const timeRoutes = routes('time', {
  'GET api/timezone/Asia/Ho_Chi_Minh': {
    auth: false,
    headers: false,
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
});
