import { useSelector } from '@yav/core';

/** Whether users have a stock location of their own. Where they don't, a stored one is void. */
export const useIsLocationManaged = (): boolean =>
  useSelector(
    ({ appConfig }) => appConfig.mobileSettings?.isStockLocationManagementEnabled === true,
  );
