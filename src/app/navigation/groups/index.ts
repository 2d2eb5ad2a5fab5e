import { lockOrientation } from '@/platform/orientation';
import { type RouteEntry, renderStackScreen } from '@/shared/navigation/options';
import { Account, Admin } from './account';
import { MainSchool, MainStudent } from './main';
import { Other } from './other';
import { Game, VelmoraPlus } from './plus';
import { School } from './school';
import { SelfLeaning } from './selfLearning';

export { Auth } from './auth';

// The app starts upright; a screen that turns it turns it back.
lockOrientation('portrait');

const others = [Account, Admin, School, SelfLeaning, VelmoraPlus, Game, Other]
  .flat()
  .map(renderStackScreen);

/** What a signed-in user can reach; the first route is the home of their kind of account. */
export const signedInRoutes = (isSchoolAccount: boolean): RouteEntry[] => [
  ...(isSchoolAccount ? MainSchool : MainStudent),
  ...others,
];
