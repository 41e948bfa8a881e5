/** For each field of a slice whose content belongs to a record: the id of that record. */
export type ListOwners = { listOwners?: Record<string, number | string | null> };

const NO_ROWS: any[] = [];

/**
 * What `owner` names of a search's argument: an id, or a text that stands for several values. Some
 * searches take the bare id.
 */
export function getOwnerId(argument: any, owner: string | readonly string[]) {
  if (typeof argument === 'number') return argument;
  return typeof owner === 'string'
    ? (argument?.[owner] ?? null)
    : JSON.stringify(owner.map((name) => argument?.[name]));
}

/**
 * What a slice holds for the given owner, if it does. What it holds for another one must not be
 * shown (or changed) in its place.
 */
export const getOwnedValue = <Value = any>(
  sliceState: (ListOwners & Record<string, any>) | undefined,
  field: string,
  ownerId: number | string | null | undefined,
): Value | undefined =>
  ownerId != null && sliceState?.listOwners?.[field] === ownerId ? sliceState[field] : undefined;

/** The rows of a slice's list that belong to the given record: none while there are others. */
export const getOwnedList = <Row = any>(...owned: Parameters<typeof getOwnedValue>): Row[] =>
  getOwnedValue<Row[]>(...owned) ?? NO_ROWS;
