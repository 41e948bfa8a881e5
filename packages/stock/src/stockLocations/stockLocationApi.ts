import { type Criteria, createStandardSearch, getSearchCriterias, getTypes } from '@yav/core';
import { MODEL } from '../models/MODEL';

export const searchStockLocationsFilter = ({
  searchValue,
  companyId,
  defaultStockLocation,
  page = 0,
}: {
  searchValue?: string | null;
  companyId?: number | null;
  /** Offers this location and its direct children only. */
  defaultStockLocation?: { id: number } | null;
  page?: number;
}) => {
  const criteria: Criteria = [
    {
      fieldName: 'typeSelect',
      operator: '=',
      value: getTypes().StockLocation?.typeSelect.internal,
    },
    getSearchCriterias('stock_stockLocation', searchValue),
  ];
  if (companyId != null) {
    criteria.push({ fieldName: 'company.id', operator: '=', value: companyId });
  }
  if (defaultStockLocation?.id != null) {
    const value = defaultStockLocation.id;
    criteria.push({
      operator: 'or',
      criteria: [
        { fieldName: 'id', operator: '=', value },
        { fieldName: 'parentStockLocation.id', operator: '=', value },
      ],
    });
  }
  return createStandardSearch({
    model: MODEL.StockLocation,
    criteria,
    fieldKey: 'stock_stockLocation',
    page,
    provider: 'model',
  });
};
