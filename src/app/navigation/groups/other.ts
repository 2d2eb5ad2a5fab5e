import { GradesScreen } from '@/components/account/GradesScreen';
import { SubjectMoreScreen } from '@/components/home';
import { LockNavigationOptions, type RouteEntry } from '@/shared/navigation/options';

export const Other: RouteEntry[] = [
  { name: 'Grades', component: GradesScreen, options: LockNavigationOptions },
  { name: 'SubjectMore', component: SubjectMoreScreen },
];
