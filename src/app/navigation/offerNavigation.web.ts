import { offerCommands } from '@/platform/browser-commands';
import { navigate } from '@/shared/navigation/navigationRef';

/** `__velmora.navigate('PracticeCorePlaying', { … })` opens any route, also one without a button. */
export const offerNavigation = (): void => offerCommands({ navigate });
