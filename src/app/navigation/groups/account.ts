import {
  AccountProfile,
  ChangePassword,
  ChangeProfileDetail,
  GradesScreen,
} from '@/components/account';
import { LockNavigationOptions, type RouteGroup } from '@/shared/navigation/options';
import type { AccountRoutes, AdminRoutes } from '@/shared/navigation/routes';

export const Account: RouteGroup<AccountRoutes> = {
  ChangePassword: { getComponent: () => ChangePassword },
  ChangeGrade: { getComponent: () => GradesScreen },
  AccountProfile: { getComponent: () => AccountProfile },
  ChangeProfileDetail: {
    getComponent: () => ChangeProfileDetail,
    options: LockNavigationOptions,
  },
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
