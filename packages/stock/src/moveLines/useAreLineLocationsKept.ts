import { useSelector } from '@yav/core';

/** Whether the server keeps for each line where its goods come from and go to. */
export const useAreLineLocationsKept = (): boolean =>
  useSelector(({ appConfig }) => appConfig.stock?.isManageStockLocationOnStockMoveLine === true);
