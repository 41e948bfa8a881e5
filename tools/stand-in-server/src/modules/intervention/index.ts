import type { ServerModule } from '../../suite/ServerModule.ts';

/** The work of the technicians at the clients. */
export const intervention: ServerModule = { app: 'app-intervention' };
