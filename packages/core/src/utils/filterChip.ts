/**
 * Keeps the items whose named field strictly equals the key of at least one chip. Without chips
 * the same list comes back, not a copy.
 */
export type SelectedChip = { key: unknown };

export function filterChip<Item extends Record<string, any>>(
  list: Item[] | null | undefined,
  selectedChips: SelectedChip[] | null | undefined,
  fieldName: string,
): Item[] {
  if (!Array.isArray(list) || list.length === 0) return [];
  if (!Array.isArray(selectedChips) || selectedChips.length === 0) return list;
  return list.filter((item) => selectedChips.some(({ key }) => key === item[fieldName]));
}
