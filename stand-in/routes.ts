import { placeRoutes } from './account/places.ts';
import { accountRoutes } from './account/routes.ts';
import { schoolClassRoutes, schoolLogoRoutes } from './account/school.ts';
import { bookmarkRoutes } from './bookmark/routes.ts';
import { contentMediaRoutes } from './content-media/routes.ts';
import type { Route } from './core/routes.ts';
import { homeworkRoutes } from './homework/routes.ts';
import { ieltsPracticeRoutes } from './ielts/practice.ts';
import { ieltsRecordingRoutes } from './ielts/recording.ts';
import { ieltsRoutes } from './ielts/routes.ts';
import { speakingRoutes } from './ielts/speaking.ts';
import { laboratoryRoutes } from './laboratory/routes.ts';
import { documentRoutes } from './lectures/documents.ts';
import { forumRoutes } from './lectures/forum.ts';
import { lecturePages, lectureRoutes, lessonPlayer } from './lectures/routes.ts';
import { timetableRoutes } from './lectures/timetable.ts';
import { lessonRoutes } from './lesson/routes.ts';
import { missionRoutes } from './missions/routes.ts';
import { mockExamRoutes } from './mock-exam/routes.ts';
import { onlineClassRoutes } from './online-class/routes.ts';
import { frameRoutes } from './outside/frames.ts';
import { collectorRoutes, deepLinkRoutes, storeRoutes, timeRoutes } from './outside/routes.ts';
import { plusRoutes } from './plus/routes.ts';
import { flashcardRoutes } from './practice/flashcards.ts';
import { playingRoutes } from './practice/playing.ts';
import { practiceRoutes } from './practice/routes.ts';
import { progressRoutes } from './progress/routes.ts';
import { schoolExamRoutes } from './school-exam/routes.ts';
import { signOnRoutes } from './sign-on/routes.ts';
import { pictureRoutes } from './storage/pictures.ts';
import { storageRoutes } from './storage/routes.ts';
import { testRoutes } from './test/routes.ts';
import { trackingRoutes } from './tracking/routes.ts';
import { videoRoutes } from './video/routes.ts';
import { ieltsPages } from './web-app/ielts.ts';
import { webAppRoutes } from './web-app/routes.ts';

/** Every endpoint. A new domain adds its line here, and its seed to db.ts. */
export const allRoutes: Route[] = [
  ...accountRoutes,
  ...placeRoutes,
  ...schoolClassRoutes,
  ...schoolLogoRoutes,
  ...progressRoutes,
  ...practiceRoutes,
  ...playingRoutes,
  ...flashcardRoutes,
  ...testRoutes,
  ...videoRoutes,
  ...lessonRoutes,
  ...contentMediaRoutes,
  ...mockExamRoutes,
  ...bookmarkRoutes,
  ...laboratoryRoutes,
  ...ieltsRoutes,
  ...ieltsPracticeRoutes,
  ...ieltsRecordingRoutes,
  ...speakingRoutes,
  ...plusRoutes,
  ...homeworkRoutes,
  ...missionRoutes,
  ...schoolExamRoutes,
  ...lectureRoutes,
  ...lecturePages,
  ...lessonPlayer,
  ...documentRoutes,
  ...timetableRoutes,
  ...forumRoutes,
  ...onlineClassRoutes,
  ...trackingRoutes,
  ...pictureRoutes,
  ...storageRoutes,
  ...signOnRoutes,
  ...ieltsPages,
  ...webAppRoutes,
  ...timeRoutes,
  ...collectorRoutes,
  ...deepLinkRoutes,
  ...storeRoutes,
  ...frameRoutes,
];
