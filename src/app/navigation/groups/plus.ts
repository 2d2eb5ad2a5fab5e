/*
 * Maps the routes for international contests, IELTS, live classes and video courses to their
 * screens, and exports an empty group beside them. The index spreads both into the routes for
 * signed-in users, where the empty one adds nothing.
 */
import {
  ContestMenu,
  International,
  InternationalExamAMC,
  InternationalExamBebras,
} from '@/components/contests';
import {
  IeltsExamDetailScreen,
  IeltsExamResult,
  IeltsExamScreen,
  IeltsExamStep,
  IeltsHomeScreen,
  IeltsPlaying,
} from '@/components/ielts';
import {
  OnlineClassHistory,
  OnlineClassRoom,
  OnlineDocument,
  OnlineExercise,
  OnlineScreen,
  VideoReplay,
} from '@/components/live-classes';
import { ListMyLearns, VideoCourse1 } from '@/components/plus';
import type { RouteGroup } from '@/shared/navigation/options';
import type { PlusRoutes } from '@/shared/navigation/routes';

/**
 * Route and component names don't match one to one. `InternalAmc` and `InternalBebrash` both open
 * `ContestMenu`, so a change to that component reaches both routes, while `InternationalExamAMC`
 * and `InternationalExamBebras` have a component each. No entry sets options of its own. A key is
 * the name that callers navigate by: renaming one means changing those calls too.
 */
export const VelmoraPlus: RouteGroup<PlusRoutes> = {
  International: { getComponent: () => International },
  InternationalExamAMC: { getComponent: () => InternationalExamAMC },
  InternalAmc: { getComponent: () => ContestMenu },
  InternalBebrash: { getComponent: () => ContestMenu },
  InternationalExamBebras: { getComponent: () => InternationalExamBebras },
  Ielts: { getComponent: () => IeltsHomeScreen },
  IeltsExam: { getComponent: () => IeltsExamScreen },
  IeltsExamStep: { getComponent: () => IeltsExamStep },
  IeltsExamDetail: { getComponent: () => IeltsExamDetailScreen },
  IeltsPlaying: { getComponent: () => IeltsPlaying },
  IeltsExamResult: { getComponent: () => IeltsExamResult },
  OnlineClassRoom: { getComponent: () => OnlineClassRoom },
  OnlineClassHistory: { getComponent: () => OnlineClassHistory },
  OnlineScreen: { getComponent: () => OnlineScreen },
  OnlineDocument: { getComponent: () => OnlineDocument },
  OnlineExercise: { getComponent: () => OnlineExercise },
  VideoReplay: { getComponent: () => VideoReplay },
  ListMyLearns: { getComponent: () => ListMyLearns },
  VideoCourse1: { getComponent: () => VideoCourse1 },
};
/** Has no routes yet. */
export const Game: RouteGroup<object> = {};
