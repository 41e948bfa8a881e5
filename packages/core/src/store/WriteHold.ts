import { createContext } from 'react';

/**
 * True while a record that the user sees is read again, or another one has taken its place in the
 * store: a write would send the version of before. `useSaveOnce` waits for it.
 */
export const WriteHold = createContext(false);
