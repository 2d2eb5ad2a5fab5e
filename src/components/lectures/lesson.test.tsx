import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { WebViewProps } from '@/platform/web-view';
import { provideRenewal } from '@/shared/account/renewal';
import { tokenWith } from '@/shared/testing/token';
import { updateTokenAction } from '@/store/auth/slice';
import { playServer, renderScreen } from '../common/testing/renderScreen';
import { LectureElectronicDocumentScreen } from './LectureElectronicDocumentScreen';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
const mockLoads: WebViewProps['source'][] = [];
let mockPage: WebViewProps;
jest.mock('@/platform/web-view', () => ({
  WebView: (props: WebViewProps) => {
    const { useEffect } = jest.requireActual('react');
    mockPage = props;
    useEffect(() => void mockLoads.push(props.source), [props.source]);
    return null;
  },
}));

test('a renewed token takes nobody’s place in a lesson, and goes along with its next load', async () => {
  playServer({});
  const names = ['first', 'second', 'third', 'fourth'];
  const tokens = names.map(DisplayName => tokenWith({ DisplayName }));
  const { store } = await renderScreen(LectureElectronicDocumentScreen, {
    token: tokens[0],
    params: { type: true, idItem: 'c', chapterId: 'h', item: { lessonId: 'l', typeLesson: 5 } },
  });
  const renew = (place: number) =>
    act(async () => {
      store.dispatch(updateTokenAction({ token: tokens[place] ?? '', refreshToken: '' }));
    });
  const loaded = () =>
    mockLoads.map(source => {
      const token = 'uri' in source && new URL(source.uri).searchParams.get('token');
      return names[tokens.indexOf(token || '')];
    });

  // An outside page may go to the phone's browser, with the token in its address.
  expect(mockPage.outside).toBe(false);
  await act(async () => mockPage.onLoadEnd?.());
  await renew(1);
  expect(loaded()).toEqual(['first']);
  // The phone has ended the page while its token lapsed.
  provideRenewal(() => renew(2).then(() => true));
  await act(async () => mockPage.onRestart?.());
  await waitFor(() => expect(loaded()).toEqual(['first', 'third']));
  await act(async () => mockPage.onLoadEnd?.());
  await renew(3);
  await act(async () => mockPage.onError?.());
  await userEvent.press(screen.getByRole('button', { name: 'Tải lại dữ liệu' }));
  expect(loaded()).toEqual(['first', 'third', 'fourth']);
});
