import type { Decimal } from '@yav/core';
import type { SaleProductRecord } from '../products/SaleProductRecord';

type Named = { id: number; name?: string | null };

export type CartRecord = {
  id: number;
  version?: number;
  partner?: { id: number; fullName?: string | null } | null;
  company?: Named | null;
};

export type CartLineRecord = {
  id: number;
  version?: number;
  product?: SaleProductRecord | null;
  qty?: Decimal;
  unit?: Named | null;
  variantProduct?: { id: number } | null;
};
