import { type Criteria, getEqualityCriteria } from '@yav/core';

export type ProductSearch = {
  /** The types that are shown; all without any. */
  productTypeSelect?: { value: unknown }[] | null;
  productCategory?: { id: number } | null;
  /** Also products that are made to measure. */
  isConfiguratorProductShown?: boolean | null;
  /** A product with variants stands for all of them; else only they are there. */
  isGenericProductShown?: boolean | null;
};

/** What can be sold, as the server's settings and the user narrow it. */
export const createProductCriteria = ({
  productTypeSelect,
  productCategory,
  isConfiguratorProductShown,
  isGenericProductShown,
}: ProductSearch): Criteria => [
  ...getEqualityCriteria({
    sellable: true,
    isShippingCostsProduct: false,
    dtype: 'Product',
    expense: false,
    isModel: isGenericProductShown ? null : false,
    'productCategory.id': productCategory?.id,
  }),
  ...(isConfiguratorProductShown
    ? []
    : [{ fieldName: 'configurator.id', operator: 'isNull' as const }]),
  ...(isGenericProductShown ? [{ fieldName: 'parentProduct', operator: 'isNull' as const }] : []),
  ...(productTypeSelect?.length
    ? [
        {
          operator: 'or' as const,
          criteria: productTypeSelect.flatMap(({ value }) =>
            getEqualityCriteria({ productTypeSelect: value }),
          ),
        },
      ]
    : []),
];
