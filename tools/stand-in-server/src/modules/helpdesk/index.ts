import type { ServerModule } from '../../suite/ServerModule.ts';

/** The tickets of the clients. */
export const helpdesk: ServerModule = { app: 'app-helpdesk' };
