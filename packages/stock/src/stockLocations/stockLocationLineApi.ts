import {
  type Criteria,
  createStandardSearch,
  getEqualityCriteria,
  getSearchCriterias,
  getTypes,
  nothingToAsk,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

/** The stock of a product at a location, else at all internal ones (of a company). */
export const searchStockLocationLine = ({
  stockId,
  productId,
  companyId,
  page = 0,
}: {
  stockId?: number | null;
  productId: number;
  companyId?: number | null;
  page?: number;
}) => {
  const criteria: Criteria = [{ fieldName: 'product.id', operator: '=', value: productId }];
  if (stockId != null) {
    criteria.push({ fieldName: 'stockLocation.id', operator: '=', value: stockId });
  } else {
    criteria.push({
      fieldName: 'stockLocation.typeSelect',
      operator: '=',
      value: getTypes().StockLocation?.typeSelect.internal,
    });
    if (companyId != null) {
      criteria.push({ fieldName: 'stockLocation.company.id', operator: '=', value: companyId });
    }
  }
  return createStandardSearch({
    model: MODEL.StockLocationLine,
    criteria,
    fieldKey: 'stock_stockLocationLine',
    page,
    provider: 'model',
  });
};

/** How much of one tracking number lies at a location. */
export const searchTrackedStock = ({
  trackingNumberId,
  stockLocationId,
}: {
  trackingNumberId: number;
  stockLocationId: number;
}) =>
  createStandardSearch({
    model: MODEL.StockLocationLine,
    criteria: getEqualityCriteria({
      'trackingNumber.id': trackingNumberId,
      'detailsStockLocation.id': stockLocationId,
    }),
    fieldKey: 'stock_availableProducts',
    provider: 'model',
  });

/** The stock of a tracked product counts on its detail lines, one for each tracking number. */
export const searchAvailableProductsApi = ({
  stockLocationId,
  searchValue,
  page = 0,
}: {
  stockLocationId?: number | null;
  searchValue?: string | null;
  page?: number;
}) =>
  stockLocationId == null
    ? nothingToAsk()
    : createStandardSearch({
        model: MODEL.StockLocationLine,
        criteria: [
          {
            operator: 'or',
            criteria: [
              {
                operator: 'and',
                criteria: [
                  { fieldName: 'product.trackingNumberConfiguration', operator: 'isNull' },
                  { fieldName: 'stockLocation.id', operator: '=', value: stockLocationId },
                ],
              },
              {
                operator: 'and',
                criteria: [
                  { fieldName: 'product.trackingNumberConfiguration', operator: 'notNull' },
                  { fieldName: 'detailsStockLocation.id', operator: '=', value: stockLocationId },
                ],
              },
            ],
          },
          { fieldName: 'currentQty', operator: '>', value: 0 },
          getSearchCriterias('stock_stockLocationLine', searchValue),
        ],
        fieldKey: 'stock_availableProducts',
        sortKey: 'stock_availableProducts',
        page,
        provider: 'model',
      });
