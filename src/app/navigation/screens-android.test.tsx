import { drawEveryScreen } from './testing/everyScreen';

jest.mock('react-native/Libraries/Utilities/Platform', () =>
  jest.requireActual('react-native/Libraries/Utilities/Platform.android'),
);

drawEveryScreen();
