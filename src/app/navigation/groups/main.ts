import { LockNavigationOptions, type RouteEntry } from '@/shared/navigation/options';
import { DrawerNavigatorSchool, DrawerNavigatorStudent } from '../../home/drawers';

const options = { ...LockNavigationOptions, headerShown: false };

export const MainSchool: RouteEntry[] = [
  { name: 'MainSchool', getComponent: () => DrawerNavigatorSchool, options },
];
export const MainStudent: RouteEntry[] = [
  { name: 'MainStudent', getComponent: () => DrawerNavigatorStudent, options },
];
