import { linkPieces } from './linkPieces';
import { readLink } from './readLink';

/** What each address answers: link data, an address it redirects to, or a status. */
const play = (replies: Record<string, object | string | number>) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async input => {
    const address = decodeURIComponent(String(input));
    const [, reply] = Object.entries(replies).find(([part]) => address.includes(part)) ?? [];
    if (reply === undefined) throw new TypeError('offline');
    if (typeof reply === 'number') return new Response('', { status: reply, statusText: 'No' });
    if (typeof reply === 'object') return new Response(JSON.stringify({ data: reply }));
    return Object.defineProperty(new Response(''), 'url', { value: reply });
  });

const own = 'https://go.velmora.vn/a';
const page = 'http://localhost:4010/web/tests/step/7?utm=x';

test.each([
  [
    'an own link',
    own,
    { 'v1/url': { $canonical_url: '', $fallback_url: 'https://v.vn/tests/7', $desktop_url: 'x' } },
    { url: 'https://v.vn/tests/7', data: ['v.vn', 'tests', '7'] },
  ],
  [
    'an own link whose record holds no texts',
    own,
    {
      'v1/url': { $canonical_url: { a: 1 }, $desktop_url: 'https://v.vn/a', $marketing_title: {} },
    },
    { url: 'https://v.vn/a', data: ['v.vn', 'a'] },
  ],
  ['an own link without a record', own, { 'v1/url': {} }, 'Url deeplink not exists!'],
  ['an own link that is unknown', own, { 'v1/url': 404 }, 'Error with status 404'],
  [
    'a short link to an own one',
    'https://bit.ly/1',
    { 'v1/url': { $canonical_url: 'https://v.vn/a' }, 'bit.ly': own },
    { url: 'https://v.vn/a', data: ['v.vn', 'a'] },
  ],
  [
    'a short link to the web app',
    'https://bit.ly/1',
    { 'bit.ly': page },
    { url: page, data: ['localhost:4010', 'web', 'tests', 'step', '7'] },
  ],
  [
    'any other link',
    'https://bit.ly/1',
    { 'bit.ly': 'https://a.vn' },
    { url: 'https://bit.ly/1', data: null, marketing_title: '' },
  ],
  [
    'a link that a phone refuses to follow',
    'http://thcs.example/de',
    {},
    { url: 'http://thcs.example/de', data: null, marketing_title: '' },
  ],
  [
    'a link that an outage keeps from being followed',
    'https://bit.ly/1',
    {},
    'Error unshortening link: Network request failed',
  ],
  [
    'a dead link',
    'https://bit.ly/1',
    { 'bit.ly': 410 },
    'Error unshortening link: Request failed with status 410: No',
  ],
  ['plain words', 'xin chào', {}, 'Error unshortening link: Network request failed'],
  [
    'a file of the device',
    'file:///etc/hosts',
    { hosts: 'file:///etc/hosts' },
    'Error unshortening link: Network request failed',
  ],
  ['nothing', '', {}, 'Invalid QR code: No data found.'],
])('a code with %s', async (_case, text, replies, outcome) => {
  play(replies);
  await expect(readLink(text).catch((error: Error) => error.message)).resolves.toEqual(outcome);
});

test.each([
  ['https://v.vn/tests/7/?a=b/c#d', ['v.vn', 'tests', '7']],
  ['https://v.vn', ['v.vn']],
  ['v.vn/tests/7', undefined],
])('the pieces of %s', (address, pieces) => {
  expect(linkPieces(address)).toEqual(pieces);
});
