import type { ServerModule } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { definitions } from './definitions.ts';
import { french } from './french.ts';
import { orderRecords } from './orders.ts';
import { processRecords } from './processes.ts';
import { declareWaste, prodProductServices } from './prodProducts.ts';
import { stockFigureServices } from './stockFigures.ts';
import { workServices } from './work.ts';

/** The making of bicycles, frames and wheels. */
export const manufacturing: ServerModule = {
  app: 'app-manufacturing',
  installs: ['production'],
  models: definitions,
  records: { ...processRecords, ...orderRecords },
  configurations: { AppProduction: { manageWorkshop: true } },
  shortcuts: [
    { mobileScreenName: 'OperationOrderListScreen', iconName: 'pallet', name: 'Operations' },
  ],
  roles: [
    {
      name: 'Operator',
      users: [people.demo, people.marie, people.tom],
      rights: { 'com.zolvec.apps.production.db.*': 'write' },
    },
  ],
  french,
  // The paths with a word of their own stand before those with an id in its place.
  services: [...prodProductServices, ...workServices, ...stockFigureServices],
  actions: {
    'com.zolvec.apps.production.web.ManufOrderController:generateWasteStockMove': declareWaste,
  },
};
