/** For each list of a slice whose rows belong to a record: the id of that record. */
export type ListOwners = { listOwners?: Record<string, number | string | null> };

const NO_ROWS: any[] = [];

/**
 * The rows of a slice's list that belong to the given record: none while the slice still holds
 * those of another record, which must not be shown (or changed) in its place.
 */
export function getOwnedList<Row = any>(
  sliceState: (ListOwners & Record<string, any>) | undefined,
  list: string,
  ownerId: number | string | null | undefined,
): Row[] {
  const isOwner = ownerId != null && sliceState?.listOwners?.[list] === ownerId;
  return isOwner ? (sliceState?.[list] ?? NO_ROWS) : NO_ROWS;
}
