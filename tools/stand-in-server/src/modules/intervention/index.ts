import type { ServerModule } from '../../suite/ServerModule.ts';
import { contactModels, contacts } from './contacts.ts';

/** The work of the technicians at the clients. */
export const intervention: ServerModule = {
  app: 'app-intervention',
  models: contactModels,
  records: contacts,
};
