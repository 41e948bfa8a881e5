import type { StudioField } from './StudioField';

/** The definitions of each container field, by its name; those without a container come last. */
export function groupByContainer(definitions: StudioField[]): [string | null, StudioField[]][] {
  const names = new Set(definitions.map(({ modelField }) => modelField || null));
  const sortedNames = [...names].filter((name) => name !== null).sort();
  return [...sortedNames, ...(names.has(null) ? [null] : [])].map((name) => [
    name,
    definitions.filter(({ modelField }) => (modelField || null) === name),
  ]);
}
