import { usePermitted, useSelector, useTypes } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { StockMoveRecord } from './StockMoveRecord';

/** Whether the details of a move offer to add a line; a setting that the server lacks allows it. */
export function useIsLineAdditionAllowed(
  { statusSelect = 0 }: StockMoveRecord,
  settingName = '',
): boolean {
  const { StockMove } = useTypes();
  const { readonly } = usePermitted({ modelName: MODEL.StockMove });
  const { canCreate } = usePermitted({ modelName: MODEL.StockMoveLine });
  const setting = useSelector(({ appConfig }) => appConfig.mobileSettings?.[settingName]);
  if (readonly || !canCreate || statusSelect >= StockMove?.statusSelect.Realized) return false;
  return setting ?? true;
}
