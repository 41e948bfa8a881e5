import type { ServerModule } from '../../suite/ServerModule.ts';

/** The checks of what was made. */
export const quality: ServerModule = { app: 'app-quality' };
