import type { ServerModule } from '../../suite/ServerModule.ts';

/** The making of bicycles, frames and wheels. */
export const manufacturing: ServerModule = { app: 'app-manufacturing' };
