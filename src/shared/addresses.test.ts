import { VIMEO_EMBED, VIDEO_EMBED as YOUTUBE } from './settings';
import { videoAddress, vimeoAddress } from './videoAddress';
import { linkAddress, viewerAddress, webAddress } from './webAddress';

const VIMEO = `${VIMEO_EMBED}video/`;

test.each([
  ['abc&t=5', `${YOUTUBE}abc`],
  ['https://youtu.be/aB3_-678901', `${YOUTUBE}aB3_-678901`],
  ['https://youtu.be/aB3_-678901?si=x1', `${YOUTUBE}aB3_-678901`],
  ['https://www.youtube.com/watch?list=1&v=aB3#t', `${YOUTUBE}aB3`],
  [' https://youtu.be/aB3_-678901', `${YOUTUBE}aB3_-678901`],
  ['youtu.be/aB3_-678901', `${YOUTUBE}aB3_-678901`],
  ['https://youtube.com/shorts/aB3_-678901?feature=share', `${YOUTUBE}aB3_-678901`],
  ['https://www.youtube.com/live/aB3_-678901?si=x1', `${YOUTUBE}aB3_-678901`],
  ['https://www.youtube.com/embed/aB3_-678901', `${YOUTUBE}aB3_-678901`],
  ['https://www.youtube.com/embed/videoseries?list=x', undefined],
  ['https://bao.example/live/aB3_-678901', undefined],
  ['https://youtu.be/short', undefined],
  ['https://www.youtube.com/watch?v=../redirect?q=x', undefined],
  ['https://video.vn/1', undefined],
  ['../redirect?q=x', undefined],
  ['', undefined],
  ['https://vimeo.com/123/a1b', `${VIMEO}123?h=a1b`],
  ['https://vimeo.com/123/a1b/', `${VIMEO}123?h=a1b`],
  ['https://vimeo.com/123/a1b?share=copy#t=1', `${VIMEO}123?h=a1b`],
  ['https://vimeo.com/123', `${VIMEO}123`],
  ['https://vimeo.com/', undefined],
  // Shown as it stands by screens that frame any address.
  ['https://player.vimeo.com/video/123?h=a1b', undefined],
])('the video “%s” is embedded as %s', (code, address) => {
  expect(videoAddress(code)).toBe(address);
});

test.each([
  ['123/a1b', `${VIMEO}123?h=a1b`],
  ['9/123/a1b\n', `${VIMEO}123?h=a1b`],
  ['https://vimeo.com/showcase/9/video/123', `${VIMEO}123`],
  ['123', `${VIMEO}123`],
  ['', undefined],
  ['"><script>', undefined],
])('the Vimeo code “%s” is embedded as %s', (code, address) => {
  expect(vimeoAddress(code)).toBe(address);
});

test.each([
  ['https://velmora.vn/a?b=1', 'https://velmora.vn/a?b=1'],
  [' HTTP://velmora.vn\n', 'HTTP://velmora.vn'],
  ['javascript:alert(1)//https://velmora.vn', undefined],
  ['intent://x', undefined],
  ['https://', undefined],
  ['velmora.vn', undefined],
  [null, undefined],
])('“%s” opens %s', (text, address) => expect(webAddress(text)).toBe(address));

test.each([
  ['http://velmora.vn/a', 'http://velmora.vn/a'],
  ['//kho.velmora.vn/a b.pdf', 'https://kho.velmora.vn/a b.pdf'],
  [' velmora.vn?to=https://a.vn', 'https://velmora.vn?to=https://a.vn'],
  ['javascript:alert(1.5)', undefined],
  ['abc123', undefined],
  ['', undefined],
])('the typed link “%s” opens %s', (text, address) => expect(linkAddress(text)).toBe(address));

test('a signed file reaches the viewer whole', () => {
  const file = 'https://kho.vn/Đề%20cương #1.pdf?X-Signature=a+b%2Fc&X-Expires=60';
  const page = new URL(viewerAddress(file));
  expect(Object.fromEntries(page.searchParams)).toEqual({ embedded: 'true', url: file });
  expect(page.hash).toBe('');
});

const PAPER = 'https://truong.vn/De.PDF?v=2';

test.each([
  ['Android, which would download it', 'android', false, viewerAddress(PAPER)],
  ['an iPhone', 'ios', false, PAPER],
  ['a browser, which offers outside what others may not read', 'android', true, PAPER],
])('a link to a paper on %s', (_what, platformName, isBrowser, shown) => {
  jest.resetModules();
  jest.doMock('@/platform/device-info', () => ({ platformName, isBrowser }));
  expect(require('./webAddress').pageAddress(PAPER)).toBe(shown);
});
