import type { RouteGroup } from '@/shared/navigation/options';
import type { PlusRoutes } from '@/shared/navigation/routes';

export const VelmoraPlus: RouteGroup<PlusRoutes> = {
  International: {},
  InternationalExamAMC: {},
  InternalAmc: {},
  InternalBebrash: {},
  InternationalExamBebras: {},
  Ielts: {},
  IeltsExam: {},
  IeltsExamStep: {},
  IeltsExamDetail: {},
  IeltsPlaying: {},
  IeltsExamResult: {},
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
