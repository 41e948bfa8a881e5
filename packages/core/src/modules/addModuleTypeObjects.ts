/*
 * Merges a module's selection declarations into the known ones, by type, then by field, then by
 * item. The known objects aren't changed.
 */
import type { SelectionDeclaration, TypeObject } from '../selections/TypeObject';

/**
 * A known specificKey decides alone, whatever the modelName. Without one, the added type must lack
 * it too.
 */
const areSameType = (known: TypeObject, added: TypeObject) =>
  known.specificKey
    ? known.specificKey === added.specificKey
    : !added.specificKey && known.modelName === added.modelName;

function mergeField(
  known: SelectionDeclaration | undefined,
  added: SelectionDeclaration,
): SelectionDeclaration {
  // A known field that carries 'add' passes it on to a later declaration that names no method.
  const method = added.overrideMethod ?? known?.overrideMethod ?? 'rewrite';
  if (!known || method === 'rewrite') return added;

  // The added items come first, and the filter keeps the first item of a value: 3, 1 added to 1, 2
  // gives 3, 1, 2 with the added 1.
  const items = [...added.content, ...known.content];
  return {
    overrideMethod: 'add',
    useWebContent: added.useWebContent ?? known.useWebContent ?? false,
    content: items.filter(
      (item, index) => items.findIndex(({ value }) => value === item.value) === index,
    ),
  };
}

function mergeType(known: TypeObject, added?: TypeObject): TypeObject {
  if (!added?.fields) return known;

  const fields = { ...known.fields };
  for (const [name, field] of Object.entries(added.fields)) {
    fields[name] = mergeField(known.fields?.[name], field);
  }
  return { modelName: known.modelName, specificKey: known.specificKey, fields };
}

/** The added declarations of new types first, then the known ones with what is added to them. */
export const addModuleTypeObjects = (
  known: readonly TypeObject[],
  added: readonly TypeObject[],
): TypeObject[] => [
  ...added.filter((type) => !known.some((other) => areSameType(other, type))),
  ...known.map((type) =>
    mergeType(
      type,
      added.find((other) => areSameType(type, other)),
    ),
  ),
];
