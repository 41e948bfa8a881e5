import { createContext } from 'react';

/** Waits for what a field may still make of its text, and tells whether it has become a value. */
export type FinishText = () => Promise<boolean>;

/** Told when a field comes to hold a text that is no value yet, and with null when that ends. */
export type OpenTextListener = (finish: FinishText | null) => void;

/** Told of the texts of number fields, by the name of the field, where their owner isn't told himself. */
export const OpenNumberContext = createContext<
  ((name: string, finish: FinishText | null) => void) | null
>(null);
