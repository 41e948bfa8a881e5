import type { NativeView, Point } from './touchedView';

export type TouchWatch = {
  recordTouch: (touched: NativeView, finger?: Point) => void;
  /** No press is to come of a touch of this view. */
  isPressTaken: (touched: NativeView) => boolean;
};
