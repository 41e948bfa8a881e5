import { isEmpty, useAnswer } from '@yav/core';
import { useMemo } from 'react';
import { fetchVariantAttributes } from './productApi';

export type VariantAttribute = {
  attrName?: string;
  attrValue?: string;
  priceExtra?: number | string | null;
  applicationPriceSelect?: number;
};

/**
 * What tells a variant from its siblings, a line for each attribute. `describePrice` writes what the
 * attribute adds to a price, if anything.
 */
export function useVariantAttributeTexts(
  variant: { id?: number; version?: number },
  describePrice: (attribute: VariantAttribute) => string,
): string[] {
  const { id: productVariantId, version } = variant;
  const ask = useMemo(
    () =>
      productVariantId == null
        ? null
        : async (): Promise<{ attributes?: VariantAttribute[] } | undefined> =>
            (await fetchVariantAttributes({ productVariantId, version })).data?.object,
    [productVariantId, version],
  );
  const { answer } = useAnswer(ask);

  return (answer?.attributes ?? [])
    .filter((attribute) => !isEmpty(attribute))
    .map((attribute) =>
      `${attribute.attrName ?? ''} : ${attribute.attrValue ?? ''} ${describePrice(attribute)}`.trimEnd(),
    );
}
