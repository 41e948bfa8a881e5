import type { HeaderAction } from './HeaderOptions';

const isFilled = (actions?: HeaderAction[]): actions is HeaderAction[] =>
  Array.isArray(actions) && actions.length > 0;

/** Lays the new actions over the old ones of the same key and puts all in their order. */
export function mergeActions(old?: HeaderAction[], added?: HeaderAction[]) {
  if (!isFilled(added)) return old;
  if (!isFilled(old)) return added;

  const merged = new Map(old.map((action) => [action.key, action]));
  for (const action of added) {
    // Without this the new action would take the old one's place.
    merged.delete(action.key);
    merged.set(action.key, action);
  }
  return [...merged.values()]
    .map((action, index) => ({ ...action, order: action.order ?? index * 10 }))
    .sort((first, second) => first.order - second.order);
}
