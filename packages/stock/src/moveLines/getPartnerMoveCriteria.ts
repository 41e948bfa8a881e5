import { type Criteria, filterChipCriteria, getTypes } from '@yav/core';

/** For deliveries and arrivals: those to work on and those that are done, but no returns. */
export function getPartnerMoveCriteria(type: 'incoming' | 'outgoing'): Criteria {
  const { typeSelect, statusSelect } = getTypes().StockMove;
  const shownStatuses = [{ key: statusSelect.Planned }, { key: statusSelect.Realized }];
  return [
    { fieldName: 'isReversion', operator: '=', value: false },
    { fieldName: 'typeSelect', operator: '=', value: typeSelect[type] },
    filterChipCriteria(shownStatuses, 'statusSelect'),
  ];
}
