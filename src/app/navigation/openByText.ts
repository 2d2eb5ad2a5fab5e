import { navigateFromOutside } from '@/shared/navigation/navigationRef';
import { isRouteName } from './groups';

/** The one entrance for route names that come as text: they are held against the list. */
export const openByText = (name: string, params?: object): void => {
  if (!isRouteName(name)) throw new Error(`No route is called "${name}"`);
  navigateFromOutside(name, params);
};
