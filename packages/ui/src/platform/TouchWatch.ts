import type { NativeView } from './touchedView';

export type TouchWatch = {
  recordTouch: (touched: NativeView) => void;
  /** No press is to come of a touch of this view. */
  isPressTaken: (touched: NativeView) => boolean;
};
