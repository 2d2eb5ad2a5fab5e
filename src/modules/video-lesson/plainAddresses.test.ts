/** Phones play nothing from a plain address, whatever the server's HTML names. */
import { JSDOM } from 'jsdom';

const policyOf = (html: string) =>
  new JSDOM(html).window.document
    .querySelector('head > meta[http-equiv=Content-Security-Policy]')
    ?.getAttribute('content');

test.each([
  ['a phone of a pupil', false, 'https://app.example/', 'upgrade-insecure-requests'],
  ['a phone beside the sample services', false, 'http://localhost:4010/web/', undefined],
  ['a browser', true, 'https://app.example/', undefined],
])('%s', (_what, isBrowser, site, policy) => {
  jest.resetModules();
  const replace = (name: string, change: object) =>
    jest.doMock(name, () => ({ ...jest.requireActual(name), ...change }));
  replace('@/shared/settings', { URL_APP: site });
  replace('@/platform/device-info', { isBrowser });
  const { renderWebReview } = require('@/shared/pages/renderWebReview');
  const { renderContentMediaHtml } = require('./renderContentMediaHtml');
  expect(policyOf(renderWebReview('<p>Bài</p>'))).toBe(policy);
  expect(policyOf(renderContentMediaHtml({ typeContent: 0, url: 'http://a.vn/a.m4a' }))).toBe(
    policy,
  );
});
