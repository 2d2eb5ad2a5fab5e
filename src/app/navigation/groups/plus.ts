import {
  IeltsExamDetailScreen,
  IeltsExamResult,
  IeltsExamScreen,
  IeltsExamStep,
  IeltsHomeScreen,
  IeltsPlaying,
} from '@/components/ielts';
import type { RouteGroup } from '@/shared/navigation/options';
import type { PlusRoutes } from '@/shared/navigation/routes';

export const VelmoraPlus: RouteGroup<PlusRoutes> = {
  International: {},
  InternationalExamAMC: {},
  InternalAmc: {},
  InternalBebrash: {},
  InternationalExamBebras: {},
  Ielts: { getComponent: () => IeltsHomeScreen },
  IeltsExam: { getComponent: () => IeltsExamScreen },
  IeltsExamStep: { getComponent: () => IeltsExamStep },
  IeltsExamDetail: { getComponent: () => IeltsExamDetailScreen },
  IeltsPlaying: { getComponent: () => IeltsPlaying },
  IeltsExamResult: { getComponent: () => IeltsExamResult },
  OnlineClassRoom: {},
  OnlineClassHistory: {},
  OnlineScreen: {},
  OnlineDocument: {},
  OnlineExercise: {},
  VideoReplay: {},
  ListMyLearns: {},
  VideoCourse1: {},
};
/** Has no routes yet. */
export const Game: RouteGroup<object> = {};
