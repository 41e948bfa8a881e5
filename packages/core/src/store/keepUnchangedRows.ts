import { current, isDraft } from '@reduxjs/toolkit';
import { hasSameItems } from '@yav/ui';

/** The rows as they lie in the store: read through the reducer's state, each would be wrapped. */
export function getHeldRows(state: Record<string, any>, list: string): any[] {
  const rows = state[list];
  const held = isDraft(rows) ? current(rows) : rows;
  return Array.isArray(held) ? held : [];
}

/**
 * A record that comes again unchanged stays the same object: its row isn't drawn again. So does the
 * list, when all of it comes again: nothing that reads it is drawn.
 */
export function keepUnchangedRows(rows: any[], heldRows: any[]) {
  const held = new Map(heldRows.map((row) => [row?.id, row]));
  const newRows = rows.map((row) => {
    const before = held.get(row?.id);
    return before && JSON.stringify(before) === JSON.stringify(row) ? before : row;
  });
  return hasSameItems(heldRows, newRows) ? heldRows : newRows;
}
