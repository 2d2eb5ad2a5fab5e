import { GradesScreen } from '@/components/account/GradesScreen';
import type { RouteEntry } from '@/shared/navigation/options';

/** Profile, grade, password and learning progress. */
export const Account: RouteEntry[] = [{ name: 'ChangeGrade', getComponent: () => GradesScreen }];
export const Admin: RouteEntry[] = [];
