import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { tokenWith } from '@/shared/testing/token';
import { GoogleDrive, VideoLessonCore, Vimeo, YouTubeVideo } from '..';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/web-view', () => {
  const { View } = require('react-native');
  return { WebView: (props: object) => <View testID="page" {...props} /> };
});

jest.mock('@/platform/device-info', () => ({
  ...jest.requireActual('@/platform/device-info'),
  platformName: 'android',
}));

/** What stands in the frame: an address, or the body of a page of ours. */
const shown = () => {
  const { uri, html } = screen.getByTestId('page').props.source;
  return uri ?? /<iframe src="([^"]*)"/.exec(html)?.[1] ?? /<body>(.*)<\/body>/s.exec(html)?.[1];
};
const open = (id?: string, stepId?: string) =>
  renderScreen(VideoLessonCore, { token: tokenWith(), params: { id, stepId } });

const EMPTY_BOX = '<div class="video-container"></div>';
const EVIL = 'https://a.vn/"><script>alert(1)</script>';

test.each([
  ['a YouTube video', { typeContent: 2, url: 'aB3' }, /\/embed\/aB3\?/],
  ['a YouTube video without an id', { typeContent: 2, url: '' }, EMPTY_BOX],
  ['a Vimeo video', { typeContent: 3, code: 'x/12/ab' }, /\/video\/12\?h=ab$/],
  ['a Vimeo video without a code', { typeContent: 3 }, EMPTY_BOX],
  [
    'a sound at its second address',
    { typeContent: 0, url: '', urlStream: 'https://a.vn/b' },
    /<audio controls><source src="https:\/\/a.vn\/b"/,
  ],
  ['a film', { typeContent: 1, url: 'https://a.vn/b' }, /<video .*src="https:\/\/a.vn\/b"/],
  [
    'a film that brings a script',
    { typeContent: 1, url: EVIL },
    /src="https:\/\/a.vn\/&quot;&gt;&lt;script/,
  ],
  [
    'a document',
    { typeContent: 9, url: 'https://a.vn/b.pdf?x=1&y=2' },
    /\?embedded=true&url=a.vn\/b.pdf\?x=1%26y=2$/,
  ],
  ['a document without an address', { typeContent: 9, url: null }, EMPTY_BOX],
  [
    'an activity',
    { typeContent: 8, url: 'https://a.vn/1', urlStream: 'https://a.vn/2' },
    'https://a.vn/2',
  ],
  ['an activity that is a script', { typeContent: 8, url: 'javascript:alert(1)' }, EMPTY_BOX],
  ['an unknown kind', { typeContent: 999, url: 'https://a.vn' }, EMPTY_BOX],
])('%s', async (title, media, expected) => {
  playServer({ 'content-media/x': { title, ...media } });
  await open('x\n');
  expect(await screen.findByText(title)).toBeTruthy();
  expect(shown()).toEqual(
    typeof expected === 'string' ? expected : expect.stringMatching(expected),
  );
});

test('an outage of a lesson reads as one, and is over with a tap', async () => {
  const server: Record<string, unknown> = {};
  playServer(server);
  await open('', 's');
  await screen.findByText('Không tải được dữ liệu');
  server['content-media/s'] = { title: 'Phim', typeContent: 1 };
  await userEvent.press(screen.getByText('Tải lại dữ liệu'));
  expect(await screen.findByText('Phim')).toBeTruthy();
});

test('the lesson of a viewer that was left stays out of the next one', async () => {
  let reply = (_media: object) => {};
  const late = new Promise(resolve => {
    reply = resolve;
  });
  playServer({ 'content-media/a': late });
  const { store } = await open('a');
  await screen.unmount();
  await act(async () => reply({ title: 'Muộn', typeContent: 1 }));
  await waitFor(() =>
    expect(store.getState().content).toEqual({ contentMedia: null, loading: true }),
  );
});

test.each([
  ['a video', YouTubeVideo, { videoId: 'aB3' }, /\/embed\/aB3\?.*autoplay=1/],
  ['a Vimeo link', Vimeo, { url: 'https://vimeo.com/12/ab/?share=copy' }, /\/video\/12\?h=ab$/],
  ['a document', GoogleDrive, { url: 'https://drive.a.vn/d/1' }, 'https://drive.a.vn/d/1'],
  ['a script', GoogleDrive, { url: 'javascript:alert(1)//https://drive' }, undefined],
  ['a link without a video', Vimeo, { url: 'https://vimeo.com/' }, undefined],
])('a scanned link to %s', async (_what, Viewer, params, expected) => {
  await renderScreen(Viewer, { params });
  if (!expected) {
    expect(screen.queryByTestId('page')).toBeNull();
    expect(screen.getByText('Hiện tại không có dữ liệu')).toBeTruthy();
    return;
  }
  expect(screen.getByText('Loading...')).toBeTruthy();
  expect(shown()).toEqual(
    typeof expected === 'string' ? expected : expect.stringMatching(expected),
  );
  await act(async () => screen.getByTestId('page').props.onLoadEnd());
  expect(screen.queryByText('Loading...')).toBeNull();
});
