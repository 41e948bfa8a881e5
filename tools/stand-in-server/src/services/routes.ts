import type { Route } from '../http/routes.ts';
import { actionRoutes } from './actions.ts';
import { dashboardRoutes } from './dashboards.ts';
import { fileRoutes } from './files.ts';
import { inventoryRoutes } from './inventories.ts';
import { messageRoutes } from './messages.ts';
import { metadataRoutes } from './metadata.ts';
import { mobileSettingsRoutes } from './mobileSettings.ts';
import { permissionRoutes } from './permissions.ts';
import { printingRoutes } from './printing.ts';
import { recordRoutes } from './records.ts';
import { stockCorrectionRoutes } from './stockCorrections.ts';
import { stockMoveRoutes } from './stockMoves.ts';
import { stockProductRoutes } from './stockProducts.ts';
import { translationRoutes } from './translations.ts';

/** The first that fits answers: special services stand before the generic ones. */
export const routes: Route[] = [
  ...fileRoutes,
  ...messageRoutes,
  ...metadataRoutes,
  ...mobileSettingsRoutes,
  ...translationRoutes,
  ...permissionRoutes,
  ...dashboardRoutes,
  ...printingRoutes,
  ...actionRoutes,
  ...stockMoveRoutes,
  ...stockProductRoutes,
  ...inventoryRoutes,
  ...stockCorrectionRoutes,
  ...recordRoutes,
];
