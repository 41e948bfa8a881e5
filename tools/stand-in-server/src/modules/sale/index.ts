import type { ServerModule } from '../../suite/ServerModule.ts';

/** The catalog, the carts and the orders. */
export const sale: ServerModule = { app: 'app-sale' };
