import type { Route } from '../http/routes.ts';
import { actionRoutes } from './actions.ts';
import { chartRoutes } from './charts.ts';
import { fileRoutes } from './files.ts';
import { messageRoutes } from './messages.ts';
import { metadataRoutes } from './metadata.ts';
import { mobileSettingsRoutes } from './mobileSettings.ts';
import { permissionRoutes } from './permissions.ts';
import { printingRoutes } from './printing.ts';
import { recordRoutes } from './records.ts';
import { translationRoutes } from './translations.ts';

/** The first that fits answers: special services stand before the generic ones. */
export const allRoutes = (services: Route[]): Route[] => [
  ...fileRoutes,
  ...messageRoutes,
  ...metadataRoutes,
  ...mobileSettingsRoutes,
  ...translationRoutes,
  ...permissionRoutes,
  ...chartRoutes,
  ...printingRoutes,
  ...actionRoutes,
  ...services,
  ...recordRoutes,
];
