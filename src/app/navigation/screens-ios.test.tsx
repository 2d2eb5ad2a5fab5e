import { drawEveryScreen } from './testing/everyScreen';

drawEveryScreen();
