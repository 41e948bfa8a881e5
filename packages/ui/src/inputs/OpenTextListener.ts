/** Waits for what a field may still make of its text, and tells whether it has become a value. */
export type FinishText = () => Promise<boolean>;

/** Told when a field comes to hold a text that is no value yet, and with null when that ends. */
export type OpenTextListener = (finish: FinishText | null) => void;
