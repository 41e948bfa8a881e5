import { isModelMatch } from './isModelMatch';
import type { ScreenContext } from './ScreenContext';

/** Tells whether the active screen shows a record of the model. */
export const isModel = (
  screenContext: ScreenContext | null | undefined,
  model: string,
  key?: string,
): boolean => screenContext?.models?.some((entry) => isModelMatch(entry, model, key)) ?? false;
