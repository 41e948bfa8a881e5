import { useRecordHeader, useSelector } from '@yav/core';
import { MODEL } from './models/MODEL';

/** The tools that every record has. What else the headers offer is up to the screens below them. */
export function useManufacturingHeaders() {
  useRecordHeader('manufacturing_manufacturingOrder_details', {
    model: MODEL.ManufOrder,
    modelId: useSelector((state) => state.manufacturingOrder.manufOrder?.id),
  });
  useRecordHeader('manufacturing_operationOrder_details', {
    model: MODEL.OperationOrder,
    modelId: useSelector((state) => state.operationOrder.operationOrder?.id),
  });
}
