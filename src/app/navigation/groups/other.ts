import { GradesScreen } from '@/components/account/GradesScreen';
import { SubjectMoreScreen } from '@/components/home';
import { LockNavigationOptions, type RouteEntry } from '@/shared/navigation/options';

export const Other: RouteEntry[] = [
  { name: 'Grades', getComponent: () => GradesScreen, options: LockNavigationOptions },
  { name: 'SubjectMore', getComponent: () => SubjectMoreScreen },
];
