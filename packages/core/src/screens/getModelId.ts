import { isModelMatch } from './isModelMatch';
import type { ScreenContext } from './ScreenContext';

/** The id, or the ids, of the model's records that the active screen shows. */
export function getModelId(
  screenContext: ScreenContext | null | undefined,
  model: string,
  key?: string,
): number | number[] | undefined {
  const entry = screenContext?.models?.find((other) => isModelMatch(other, model, key));
  if (entry?.ids?.length) return entry.ids;
  return entry?.id || undefined;
}
