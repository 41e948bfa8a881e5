import { splitInTwo } from '@yav/core';

/** The full name of a sale order is its reference and its client. */
export function splitSaleOrderRef(fullName?: string | null): { ref?: string; client?: string } {
  const [ref, client] = splitInTwo(fullName, '-') ?? [];
  return { ref, client };
}
