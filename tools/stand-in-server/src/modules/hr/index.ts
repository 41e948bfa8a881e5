import type { ServerModule } from '../../suite/ServerModule.ts';

/** The expenses and hours of the people. */
export const hr: ServerModule = { app: 'app-hr' };
