import type { LooseRecord } from '@yav/core';

/** Carts are there only once the server's configuration says so. */
export const isCartHidden = ({ sale }: LooseRecord): boolean =>
  sale?.isCartManagementEnabled !== true;
