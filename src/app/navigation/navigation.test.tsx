import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { closeCamera } from '@/platform/photo-camera';
import { logScreenView } from '@/platform/screen-views';
import { setStatusBar } from '@/platform/status-bar';
import {
  navigate,
  navigateWhenReady,
  navigationRef,
  onNavigationReady,
} from '@/shared/navigation/navigationRef';
import { openByText } from './openByText';
import { onNavigationStateChange } from './stateListener';
import { tellUnbuilt } from './unbuiltRoutes';

jest.mock('@/platform/web-view', () => ({}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/photo-camera', () => ({ closeCamera: jest.fn() }));
jest.mock('@/platform/status-bar', () => ({ setStatusBar: jest.fn() }));
jest.mock('@/platform/screen-views', () => ({ logScreenView: jest.fn() }));

const Stack = createNativeStackNavigator();
const Nothing = () => null;

test('code outside screens opens a route on a stack that is back at its top', async () => {
  navigate('Grades');
  navigateWhenReady('Grades', { type: 'modal' });
  await render(
    <NavigationContainer
      ref={navigationRef}
      onReady={onNavigationReady}
      onUnhandledAction={tellUnbuilt(true)}
    >
      <Stack.Navigator>
        {['Home', 'A', 'B', 'Grades'].map(name => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(names()).toEqual(['Home', 'Grades']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ type: 'modal' });
  await act(async () => {
    navigationRef.navigate('A');
    navigationRef.navigate('B');
  });
  await act(async () => navigate('Grades'));
  expect(names()).toEqual(['Home', 'Grades']);

  await act(async () => navigate('Toefl'));
  expect(names()).toEqual(['Home', 'Grades']);
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    ['Thông báo', 'Tính năng đang phát triển', expect.anything()],
  ]);

  await act(async () => openByText('Grades', { type: 'modal' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Grades',
    params: { type: 'modal' },
  });
  expect(() => openByText('Grade')).toThrow('No route is called "Grade"');
  expect(() => openByText('toString')).toThrow();
});

test.each([
  ['a screen that waits behind the sign-in', false, 'NAVIGATE'],
  ['going back from the first screen', true, 'GO_BACK'],
])('nothing is said about %s', (_case, isSignIn, type) => {
  jest.mocked(showAlert).mockClear();
  tellUnbuilt(isSignIn)({ type });
  expect(showAlert).not.toHaveBeenCalled();
});

describe('after each navigation', () => {
  const report = onNavigationStateChange();
  const light = { statusbar: 'light-content' };
  const route = (name: string, params?: object, children?: object[]) => ({
    name,
    params,
    ...(children && { state: { index: children.length - 1, routes: children } }),
  });
  const stack = (...routes: object[]) =>
    ({ index: routes.length - 1, routes }) as unknown as Parameters<typeof report>[0];

  beforeEach(() => jest.clearAllMocks());

  test.each([
    ['a light screen', stack(route('Home'), route('A', light)), ['light-content', '#2B4182']],
    [
      'a dark screen',
      stack(route('A', light), route('B', { statusbar: 'dark-content' })),
      ['dark-content', '#FFF'],
    ],
    ['a screen without params', stack(route('A', light), route('B')), ['dark-content', '#fff']],
    [
      'a nested tab',
      stack(route('MainStudent', undefined, [route('Drawer', light, [route('Shelf')])])),
      ['light-content', '#2B4182'],
    ],
  ])('%s dresses the status bar', (_case, state, [style, background]) => {
    report(state);
    expect(setStatusBar).toHaveBeenCalledWith({ style, background });
    expect(logScreenView).toHaveBeenCalledWith(state?.routes.at(-1)?.name);
    expect(closeCamera).toHaveBeenCalledTimes(1);
  });

  test('the intro has its own colours and is no screen view', () => {
    report(stack(route('Intro')));
    expect(setStatusBar).toHaveBeenCalledWith({
      style: 'light-content',
      background: 'rgba(206, 242, 253, 1)',
    });
    expect(logScreenView).not.toHaveBeenCalled();
  });
});
