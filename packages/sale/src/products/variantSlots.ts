import type { Criteria } from '@yav/core';
import type { VariantSelection } from './SaleProductRecord';

/** A variant has a place for each of its up to five attributes. */
export const VARIANT_SLOTS = [1, 2, 3, 4, 5] as const;

/** Finds the variant that has exactly these values, and none in the other places. */
export const createVariantCriteria = (selection: VariantSelection): Criteria =>
  VARIANT_SLOTS.map((slot) => {
    const fieldName = `productVariant.productVariantValue${slot}.id`;
    const value = selection[`productVariantValue${slot}`]?.id;
    return value == null ? { fieldName, operator: 'isNull' } : { fieldName, operator: '=', value };
  });
