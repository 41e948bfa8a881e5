import type { ScreenContextModel } from './ScreenContext';

export const isModelMatch = (entry: ScreenContextModel, model: string, key?: string): boolean =>
  entry.model === model && (!key || entry.key === key);
