/*
 * Turns chips into equality criteria on one field, joined by OR; without chips the criteria list
 * is empty.
 */
import type { SelectedChip } from './filterChip';

export const filterChipCriteria = (
  selectedChips: SelectedChip[] | null | undefined,
  fieldName: string,
) => ({
  operator: 'OR' as const,
  criteria: (Array.isArray(selectedChips) ? selectedChips : []).map(({ key }) => ({
    fieldName,
    operator: '=' as const,
    value: key,
  })),
});
