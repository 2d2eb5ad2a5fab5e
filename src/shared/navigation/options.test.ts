import {
  LockedScreenOptions,
  LockNavigationOptions,
  OpenScreenOptions,
  renderStackScreen,
} from './options';

const slide = { animation: 'slide_from_right', fullScreenGestureEnabled: false };
const open = { headerShown: false, gestureEnabled: true };
const optionsOf = (options?: object) =>
  renderStackScreen({ name: 'A', getComponent: () => () => null, options }).options;

test.each([
  ['an entry without options', optionsOf(), { ...slide, ...open }],
  [
    'a locked entry',
    optionsOf(LockNavigationOptions),
    { ...slide, headerShown: false, gestureEnabled: false },
  ],
  [
    'an entry with options of its own, which never bring a header',
    optionsOf({ headerShown: true, title: 'x' }),
    { ...slide, headerShown: false, title: 'x' },
  ],
  ['an open screen', OpenScreenOptions(), { ...slide, ...open }],
  ['its extras come last', OpenScreenOptions({ headerShown: true }).headerShown, true],
  [
    'a locked screen',
    LockedScreenOptions(),
    { ...slide, headerShown: false, gestureEnabled: false },
  ],
])('%s', (_case, options, expected) => expect(options).toEqual(expected));
