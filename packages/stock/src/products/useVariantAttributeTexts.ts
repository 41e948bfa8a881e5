import { isEmpty, useAnswer, useQuantityFormat, useTypeHelpers, useTypes } from '@yav/core';
import { useMemo } from 'react';
import { fetchVariantAttributes } from './productApi';

type VariantAttribute = {
  attrName?: string;
  attrValue?: string;
  priceExtra?: number | string | null;
  applicationPriceSelect?: number;
};

/** What tells a variant from its siblings, a line for each attribute. */
export function useVariantAttributeTexts(productVariantId?: number, version?: number): string[] {
  const { ProductVariantValue } = useTypes();
  const { getItemTitle } = useTypeHelpers();
  const formatQuantity = useQuantityFormat();
  const ask = useMemo(
    () =>
      productVariantId == null
        ? null
        : async (): Promise<{ attributes?: VariantAttribute[] } | undefined> =>
            (await fetchVariantAttributes({ productVariantId, version })).data?.object,
    [productVariantId, version],
  );
  const { answer } = useAnswer(ask);

  const describePrice = ({ priceExtra, applicationPriceSelect }: VariantAttribute) => {
    if (priceExtra == null || !(Number(priceExtra) >= 0)) return '';
    const price = getItemTitle(ProductVariantValue?.applicationPriceSelect, applicationPriceSelect);
    return `(${price} : +${formatQuantity(priceExtra)})`;
  };

  return (answer?.attributes ?? [])
    .filter((attribute) => !isEmpty(attribute))
    .map((attribute) =>
      `${attribute.attrName} : ${attribute.attrValue} ${describePrice(attribute)}`.trimEnd(),
    );
}
