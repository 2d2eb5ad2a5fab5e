/** The phones' own web view: links of our pages open outside, all else loads where it is. */
import { render } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { WebView } from '.';

let mockProps: {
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
const ownPage = { html: '<a href="https://vi.example/bai-doc">Bài đọc</a>' };

afterEach(() => {
  opened.mockClear();
  jest.restoreAllMocks();
});

test.each([
  ['ios', 'a link', LINK, tapped, false],
  ['ios', 'an embedded video', LINK, { isTopFrame: false, navigationType: 'other' }, true],
  ['ios', 'a link in a video', LINK, { isTopFrame: false, navigationType: 'click' }, true],
  ['ios', 'a place in the page', 'file:///app/web/#cau-2', tapped, true],
  ['android', 'a link', LINK, {}, false],
] as const)('%s, %s', async (os, _what, url, request, loads) => {
  jest.replaceProperty(Platform, 'OS', os);
  await render(<WebView source={ownPage} />);
  expect(mockProps.onShouldStartLoadWithRequest({ url, ...request })).toBe(loads);
  expect(opened.mock.calls).toEqual(loads ? [] : [[url]]);
});

test('pages of others go where they like', async () => {
  await render(<WebView source={{ uri: 'https://sso.example' }} />);
  expect(mockProps.onShouldStartLoadWithRequest({ url: LINK, ...tapped })).toBe(true);
  expect(mockProps.onOpenWindow).toBeUndefined();
});
