/** The page around an outside player, in a browser: what it says to both kinds, and what it hears. */
import { JSDOM } from 'jsdom';
import { VIDEO_EMBED } from '../settings';
import { videoPage } from './video';

const open = (address: string) => {
  const told: string[] = [];
  const said: string[] = [];
  const { window } = new JSDOM(videoPage(address, false).html, {
    runScripts: 'dangerously',
    beforeParse: page =>
      Object.assign(page, {
        ReactNativeWebView: { postMessage: (text: string) => told.push(text) },
      }),
  });
  const frame = window.document.querySelector('iframe');
  const player = frame?.contentWindow;
  if (!frame || !player) throw new Error('No player');
  player.postMessage = (text: string) => said.push(text);
  const hear = (data: unknown, source: unknown) =>
    window.dispatchEvent(Object.assign(new window.Event('message'), { data, source }));
  return { window, frame, player, told, said, hear };
};

test.each([
  ['play', 'playVideo'],
  ['pause', 'pauseVideo'],
])('“%s” of the app reaches either player', (command, func) => {
  const { said, hear, player, window } = open('https://www.youtube.com/embed/a');
  hear(command, player);
  expect(said).toEqual([]);
  hear(command, null);
  expect(said.map(text => JSON.parse(text))).toEqual([
    { event: 'command', func, args: [] },
    { method: command },
  ]);
  window.close();
});

test('the state of either player is told once for each change', () => {
  const { told, hear, player, window } = open('https://player.vimeo.com/video/1');
  for (const message of [
    { event: 'infoDelivery', info: { playerState: -1 } },
    { event: 'infoDelivery', info: { playerState: 1 } },
    { event: 'infoDelivery', info: { currentTime: 3 } },
    { event: 'infoDelivery', info: { playerState: 1 } },
    { event: 'pause', data: { seconds: 3 } },
    { event: 'ended' },
  ]) {
    hear(JSON.stringify(message), player);
  }
  hear('no JSON', player);
  hear(JSON.stringify({ event: 'play' }), window);
  expect(told).toEqual(['playing', 'paused', 'ended']);
  window.close();
});

test('players are told that they are embedded, and an address stays inside its frame', () => {
  const { frame, window } = open(`${VIDEO_EMBED}a"><script>alert(1)</script>`);
  expect(frame.getAttribute('src')).toBe(
    `${VIDEO_EMBED}a"><script>alert(1)</script>?enablejsapi=1&playsinline=1&rel=0`,
  );
  expect(frame.getAttribute('referrerpolicy')).toBe('strict-origin-when-cross-origin');
  expect(videoPage('https://a.vn/film', false)).toMatchObject({
    baseUrl: expect.stringMatching(/^https:/),
  });
  window.close();
});
