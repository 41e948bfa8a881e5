import { useSelector } from '@yav/core';
import type { ProductSearch } from './createProductCriteria';

/** What the server's settings let the sales screens show. */
export function useProductSearch(): ProductSearch {
  const settings = useSelector(({ appConfig }) => appConfig.mobileSettings);
  const types: string[] | null | undefined = settings?.productTypesToDisplay;
  return {
    productTypeSelect: types?.map((value) => ({ value })),
    isConfiguratorProductShown: settings?.isConfiguratorProductShown,
  };
}
