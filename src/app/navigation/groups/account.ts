import { GradesScreen } from '@/components/account/GradesScreen';
import { LockNavigationOptions, type RouteGroup } from '@/shared/navigation/options';
import type { AccountRoutes, AdminRoutes } from '@/shared/navigation/routes';

export const Account: RouteGroup<AccountRoutes> = {
  ChangePassword: {},
  ChangeGrade: { getComponent: () => GradesScreen },
  AccountProfile: {},
  ChangeProfileDetail: { options: LockNavigationOptions },
  MainProcess: {},
  ProcessHistoryScreen: {},
  LearningChart: {},
  StudyActivityScreen: {},
  ProcessMatery: {},
};
export const Admin: RouteGroup<AdminRoutes> = {
  Administrator: {},
  EnterInfoCompetition: {},
  SwitchUser: {},
  QrHomeWork: {},
};
