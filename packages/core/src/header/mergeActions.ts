import type { HeaderAction } from './HeaderOptions';

const isFilled = (actions?: HeaderAction[]): actions is HeaderAction[] =>
  Array.isArray(actions) && actions.length > 0;

/** Lays the new actions over the old ones of the same key and puts all in their order. */
export function mergeActions(old?: HeaderAction[], added?: HeaderAction[]) {
  if (!isFilled(added)) return old;
  if (!isFilled(old)) return added;

  const merged = new Map([...old, ...added].map((action) => [action.key, action]));
  for (const { key } of added) {
    const action = merged.get(key)!;
    merged.delete(key);
    merged.set(key, action);
  }
  return [...merged.values()]
    .map((action, index) => ({ ...action, order: action.order ?? index * 10 }))
    .sort((first, second) => first.order - second.order);
}
