/** The header tools of prospects, clients and contacts. */
export function usePartnerHeaders() {}
