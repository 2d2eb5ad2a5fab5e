/*
 * Maps the route names for account, progress and staff screens to their components. Each
 * `getComponent` hands over its screen when the navigator asks for it. The keys are what callers
 * navigate by, and they may differ from the component's name, as with `ChangeGrade` and
 * `GradesScreen`.
 */
import {
  AccountProfile,
  ChangePassword,
  ChangeProfileDetail,
  GradesScreen,
} from '@/components/account';
import {
  LearningChartScreen,
  MainProcessScreen,
  ProcessHistoryScreen,
  ProcessMateryScreen,
  StudyActivityScreen,
} from '@/components/progress';
import {
  AdministratorScreen,
  EnterInfoCompetition,
  QrHomeWork,
  SwitchUser,
} from '@/components/staff';
import { LockNavigationOptions, type RouteGroup } from '@/shared/navigation/options';
import type { AccountRoutes, AdminRoutes } from '@/shared/navigation/routes';

/**
 * The index spreads the groups into one object, so a name used again in a later group would
 * replace the entry here.
 */
export const Account: RouteGroup<AccountRoutes> = {
  ChangePassword: { getComponent: () => ChangePassword },
  ChangeGrade: { getComponent: () => GradesScreen },
  AccountProfile: { getComponent: () => AccountProfile },
  ChangeProfileDetail: {
    getComponent: () => ChangeProfileDetail,
    options: LockNavigationOptions,
  },
  MainProcess: { getComponent: () => MainProcessScreen },
  ProcessHistoryScreen: { getComponent: () => ProcessHistoryScreen },
  LearningChart: { getComponent: () => LearningChartScreen },
  StudyActivityScreen: { getComponent: () => StudyActivityScreen },
  ProcessMatery: { getComponent: () => ProcessMateryScreen },
};
/**
 * Kept as a group of its own for its route type; the index merges it with the others for signed-in
 * users whatever their account.
 */
export const Admin: RouteGroup<AdminRoutes> = {
  Administrator: { getComponent: () => AdministratorScreen },
  EnterInfoCompetition: { getComponent: () => EnterInfoCompetition },
  SwitchUser: { getComponent: () => SwitchUser },
  QrHomeWork: { getComponent: () => QrHomeWork },
};
