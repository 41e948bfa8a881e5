import type { ServerModule } from '../../suite/ServerModule.ts';

/** The clients, leads and visits of the sales people. */
export const crm: ServerModule = { app: 'app-crm' };
