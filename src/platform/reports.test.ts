import { TurboModuleRegistry } from 'react-native';
import { recordError, setCrashSink } from './crash-reporting';
import { logScreenView } from './screen-views';

const mockSent = jest.fn();
jest.mock('@react-native-firebase/crashlytics', () => ({
  getCrashlytics: () => 'crashlytics',
  recordError: mockSent,
}));
jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'analytics',
  logEvent: mockSent,
}));

const nativeModulesOf = (name: string) =>
  Object.keys(
    require(`@react-native-firebase/${name}/package.json`).codegenConfig.ios.modulesProvider,
  );

const crash = new Error('hỏng');

test.each([
  ['crashlytics', () => recordError(crash, 'Player'), ['crashlytics', crash, 'Player']],
  [
    'analytics',
    () => logScreenView('Home'),
    ['analytics', 'screen_view', { screen_name: 'Home', screen_class: 'Home' }],
  ],
])('%s hears of it only in builds that hold its native half', (name, report, sent) => {
  const linked = jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(null);
  report();
  expect(mockSent).not.toHaveBeenCalled();

  linked.mockImplementation(asked =>
    nativeModulesOf(name).includes(asked) ? ({} as never) : null,
  );
  report();
  expect(mockSent.mock.calls).toEqual([sent]);
  mockSent.mockClear();
});

test('reporting an error never becomes an error', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  setCrashSink(() => {
    throw new Error('sink');
  });
  expect(() => recordError(crash, 'Player')).not.toThrow();
  expect(warn).toHaveBeenCalled();
});
