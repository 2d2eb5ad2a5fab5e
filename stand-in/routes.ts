import { accountRoutes } from './account/routes.ts';
import type { Route } from './core/routes.ts';
import { storageRoutes } from './storage/routes.ts';

/** Every endpoint. A new domain adds its line here, and its seed to db.ts. */
export const allRoutes: Route[] = [...accountRoutes, ...storageRoutes];
