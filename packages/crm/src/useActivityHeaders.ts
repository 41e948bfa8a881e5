/** The header tools of leads, opportunities, catalogs, tours and events. */
export function useActivityHeaders() {}
