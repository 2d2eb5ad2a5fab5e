import { accountRoutes } from './account/routes.ts';
import { schoolClassRoutes, schoolLogoRoutes } from './account/school.ts';
import type { Route } from './core/routes.ts';
import { collectorRoutes, deepLinkRoutes, timeRoutes } from './outside/routes.ts';
import { progressRoutes } from './progress/routes.ts';
import { signOnRoutes } from './sign-on/routes.ts';
import { storageRoutes } from './storage/routes.ts';
import { webAppRoutes } from './web-app/routes.ts';

/** Every endpoint. A new domain adds its line here, and its seed to db.ts. */
export const allRoutes: Route[] = [
  ...accountRoutes,
  ...schoolClassRoutes,
  ...schoolLogoRoutes,
  ...progressRoutes,
  ...storageRoutes,
  ...signOnRoutes,
  ...webAppRoutes,
  ...timeRoutes,
  ...collectorRoutes,
  ...deepLinkRoutes,
];
