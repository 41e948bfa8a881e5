import {
  type Criteria,
  filterChipCriteria,
  getChoiceCriteria,
  getEqualityCriteria,
  getTypes,
} from '@yav/core';
import type { MoveSearch } from './MoveSearch';

/**
 * For deliveries and arrivals: those to work on and those that are done, but no returns. `related`
 * names the fields that a chosen record is wanted in.
 */
export function getPartnerMoveCriteria(
  type: 'incoming' | 'outgoing',
  related: Record<string, number | undefined>,
  { statusList }: MoveSearch,
): Criteria {
  const { typeSelect, statusSelect } = getTypes().StockMove;
  const shownStatuses = [{ key: statusSelect.Planned }, { key: statusSelect.Realized }];
  return [
    { fieldName: 'isReversion', operator: '=', value: false },
    { fieldName: 'typeSelect', operator: '=', value: typeSelect[type] },
    filterChipCriteria(shownStatuses, 'statusSelect'),
    ...getEqualityCriteria(related),
    ...getChoiceCriteria({ statusSelect: statusList }),
  ];
}
