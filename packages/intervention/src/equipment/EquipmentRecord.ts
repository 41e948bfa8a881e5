import type { ServerRecord } from '@yav/core';

/** A piece of equipment, or a place that holds equipment and further places. */
export type EquipmentRecord = {
  id: number;
  version?: number;
  sequence?: string;
  name?: string | null;
  code?: string | null;
  inService?: boolean | null;
  /** A value of the selection: "equipment" or "place". */
  typeSelect?: string | null;
  equipmentFamily?: ServerRecord | null;
  parentEquipment?: ServerRecord | null;
  partner?: ServerRecord | null;
  contract?: ServerRecord | null;
  /** Dates: 2026-02-28. */
  commissioningDate?: string | null;
  customerWarrantyOnPartEndDate?: string | null;
  scheduleOfOperation?: string | null;
  specificAccessSchedule?: string | null;
  comments?: string | null;
};
