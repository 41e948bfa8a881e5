/** The whole store: the core's slices and, under their own keys, those of the modules. */
export type StoreState = { [storeKey: string]: any };
