import { getTypes, type Selection, type ServerRecord } from '@yav/core';

/**
 * The date to show beside a record's status. `dateFields` names the record's field for each status
 * of the model, by the status' code name.
 */
export function getStatusDate(
  { typeKey, objectName }: { typeKey: 'StockMove' | 'Inventory'; objectName: string },
  dateFields: Record<string, string>,
  status: unknown,
  record?: Partial<ServerRecord> | null,
): string | null {
  const statuses: Selection | undefined = getTypes()[typeKey]?.statusSelect;
  const statusName = Object.keys(dateFields).find((name) => statuses?.[name] === status);
  if (status == null || !statusName) {
    console.warn(`Status provided with value ${status} is not supported by ${objectName}`);
    return null;
  }
  return record?.[dateFields[statusName]] ?? null;
}
