/*
 * Holds the two home routes, one drawer for each kind of account. They are separate groups so that
 * the index can build one and leave the other out.
 */
import { LockNavigationOptions, type RouteGroup } from '@/shared/navigation/options';
import type { MainRoutes } from '@/shared/navigation/routes';
import { DrawerNavigatorSchool, DrawerNavigatorStudent } from '../../home/drawers';

/**
 * `headerShown` comes after the spread so that it wins over any value the lock options bring.
 */
const options = { ...LockNavigationOptions, headerShown: false };

export const MainSchool: RouteGroup<Pick<MainRoutes, 'MainSchool'>> = {
  MainSchool: { getComponent: () => DrawerNavigatorSchool, options },
};
export const MainStudent: RouteGroup<Pick<MainRoutes, 'MainStudent'>> = {
  MainStudent: { getComponent: () => DrawerNavigatorStudent, options },
};
