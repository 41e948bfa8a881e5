const ROW_HEIGHT = 40;
const MAX_ROWS = 5;

/** The height of an open dropdown, which a field in a scroll view keeps free below itself. */
export function getDropdownHeight(items: unknown, { hasExtraRow = false } = {}): number {
  const nbItems = Array.isArray(items) ? items.length : 0;
  const nbRows = Math.max(Math.min(nbItems, MAX_ROWS), 1) + (hasExtraRow ? 1 : 0);
  return nbRows * ROW_HEIGHT + 5;
}
