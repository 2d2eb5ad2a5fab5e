/** The phones' own web view: where links and guests of a page may lead, what counts as a load, who may speak. */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { JSDOM } from 'jsdom';
import { createRef, type ReactElement } from 'react';
import { Linking, Platform } from 'react-native';
import { WebView, type WebViewHandle } from '.';

let mockProps: {
  ref: { current: object };
  renderError(): ReactElement;
  source: { html: string };
  onLoadStart(event: object): void;
  onLoadEnd(event: object): void;
  onMessage(event: object): void;
  onContentProcessDidTerminate(): void;
  onShouldStartLoadWithRequest(request: object): boolean;
  onOpenWindow?(event: object): void;
};
jest.mock('react-native-webview', () => ({
  WebView: (props: typeof mockProps) => {
    mockProps = props;
    return null;
  },
}));

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue();
const LINK = 'https://vi.example/bai-doc';
const tapped = { isTopFrame: true, navigationType: 'click' };
const BASE = 'https://app.example/web/';
const ownPage = {
  html: '<html><head></head><a href="https://vi.example/bai-doc">Bài đọc</a></html>',
  baseUrl: BASE,
};

afterEach(() => {
  opened.mockClear();
  jest.restoreAllMocks();
});

test.each([
  ['ios', 'a link', LINK, tapped, 'outside'],
  ['ios', 'an embedded video', LINK, { isTopFrame: false, navigationType: 'other' }, 'here'],
  ['ios', 'a link in a video', LINK, { isTopFrame: false, navigationType: 'click' }, 'here'],
  ['ios', 'a place in the page', `${BASE}#cau-2`, tapped, 'here'],
  ['ios', 'the page itself', BASE, { isTopFrame: true, navigationType: 'other' }, 'here'],
  ['ios', 'a guest', LINK, { isTopFrame: true, navigationType: 'other' }, 'nowhere'],
  ['android', 'a link', LINK, {}, 'outside'],
  ['ios', 'a link without its scheme', 'file:///web/www.a.vn', tapped, 'nowhere'],
  ['ios', 'a place in a local page', 'file:///web/#cau-2', tapped, 'here'],
  ['ios', 'a local page', 'file:///web/', { isTopFrame: true, navigationType: 'other' }, 'here'],
  ['android', 'a link without its scheme', 'file:///android_asset/www.a.vn', {}, 'nowhere'],
  ['android', 'a link to an app', 'zalo://nhom', {}, 'nowhere'],
] as const)('%s, %s', async (os, _what, url, request, place) => {
  jest.replaceProperty(Platform, 'OS', os);
  await render(<WebView source={ownPage} />);
  expect(mockProps.onShouldStartLoadWithRequest({ url, ...request })).toBe(place === 'here');
  expect(opened.mock.calls).toEqual(place === 'outside' ? [[url]] : []);
});

test('the page itself is heard, no guest in it', async () => {
  const heard: string[] = [];
  await render(
    <WebView source={ownPage} onMessage={({ nativeEvent }) => heard.push(nativeEvent.data)} />,
  );
  // Every frame has the system's own channel.
  const channel = {
    postMessage: (data: string) => mockProps.onMessage({ nativeEvent: { data } }),
  };
  const { window } = new JSDOM(mockProps.source.html, {
    runScripts: 'dangerously',
    beforeParse: page => Object.assign(page, { ReactNativeWebView: channel }),
  });
  channel.postMessage('SendAnswer---"guest"');
  window.ReactNativeWebView.postMessage('SendAnswer---"pupil"');
  expect(heard).toEqual(['SendAnswer---"pupil"']);
  window.close();
});

test('pages of others go where they like', async () => {
  await render(<WebView source={{ uri: 'https://sso.example' }} />);
  expect(mockProps.onShouldStartLoadWithRequest({ url: LINK, ...tapped })).toBe(true);
  expect(mockProps.onOpenWindow).toBeUndefined();
});

const LINKED = 'http://zoom.example/j/1';
const SECURE = 'https://zoom.example/j/1';
const inFrame = { isTopFrame: false, navigationType: 'other' };

test.each([
  ['another page', SECURE, tapped, true],
  ['a page at a plain address', LINKED, tapped, LINKED],
  ['an app, which phones open from their browser', 'zoomus://join', tapped, SECURE],
  ['a letter', 'mailto:co-lan@thcs.example', tapped, 'mailto:co-lan@thcs.example'],
])('behind somebody’s link, %s', async (_what, url, request, opens) => {
  for (const os of ['ios', 'android'] as const) {
    opened.mockClear();
    jest.replaceProperty(Platform, 'OS', os);
    const onLoadEnd = jest.fn();
    await render(<WebView outside source={{ uri: LINKED }} onLoadEnd={onLoadEnd} />);
    expect(mockProps.source).toEqual({ uri: SECURE });
    const mayLoad = mockProps.onShouldStartLoadWithRequest;
    expect(mayLoad({ url, ...(os === 'ios' && request) })).toBe(opens === true);
    expect(opened.mock.calls).toEqual(opens === true ? [] : [[opens]]);
    expect(onLoadEnd).toHaveBeenCalledTimes(opens === true ? 0 : 1);
    expect(mayLoad({ url, ...inFrame })).toBe(true);
    expect(opened).toHaveBeenCalledTimes(opens === true ? 0 : 1);
  }
});

test('a page that didn’t come can be asked for again', async () => {
  await render(<WebView source={{ uri: 'https://sso.example' }} />);
  const reload = jest.fn();
  mockProps.ref.current = { reload };
  await render(mockProps.renderError());
  await userEvent.press(screen.getByRole('button', { name: 'Tải lại dữ liệu' }));
  expect(reload).toHaveBeenCalledTimes(1);
});

const LESSON = 'https://drive.example/thu-muc';

/** As the package's native halves tell of them: Android knows no kinds, and not whether a load will end. */
test.each([
  ['ios', 'another page', { url: `${LESSON}/2#a`, navigationType: 'click' }, 'loading', 1],
  ['ios', 'a place in the page', { url: `${LESSON}#a`, navigationType: 'click' }, 'complete', 0],
  ['ios', 'that place anew', { url: `${LESSON}#a`, navigationType: 'reload' }, 'loading', 1],
  ['android', 'another page', { url: `${LESSON}/2`, loading: true }, 'loading', 1],
  ['android', 'history.pushState', { url: `${LESSON}/2`, loading: true }, 'complete', 0],
] as const)(
  '%s, %s: a step within a page is no load',
  async (os, _what, step, readyState, loads) => {
    jest.replaceProperty(Platform, 'OS', os);
    const page = createRef<WebViewHandle>();
    const onLoadStart = jest.fn();
    await render(<WebView ref={page} source={{ uri: LESSON }} onLoadStart={onLoadStart} />);
    const postMessage = jest.fn();
    const injectJavaScript = (script: string) =>
      new Function('document', 'window', script)(
        { readyState },
        {
          ReactNativeWebView: {
            postMessage: (data: string) => mockProps.onMessage({ nativeEvent: { data } }),
          },
        },
      );
    mockProps.ref.current = { postMessage, injectJavaScript };
    mockProps.onLoadEnd({ nativeEvent: { url: LESSON } });
    mockProps.onLoadStart({ nativeEvent: step });
    page.current?.postMessage('pause');
    expect([onLoadStart, postMessage].map(({ mock }) => mock.calls.length)).toEqual([
      loads,
      1 - loads,
    ]);
    mockProps.onLoadEnd({ nativeEvent: { url: step.url } });
    expect(postMessage.mock.calls).toEqual([['pause']]);
  },
);

test('a page that the iPhone had ended loads anew, also at a place in it', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const onLoadStart = jest.fn();
  const url = `${LESSON}#a`;
  await render(<WebView source={{ uri: url }} onLoadStart={onLoadStart} />);
  mockProps.onLoadStart({ nativeEvent: { url, navigationType: 'other' } });
  mockProps.onLoadEnd({ nativeEvent: { url } });
  await act(async () => mockProps.onContentProcessDidTerminate());
  mockProps.onLoadStart({ nativeEvent: { url, navigationType: 'other' } });
  expect(onLoadStart).toHaveBeenCalledTimes(2);
});
