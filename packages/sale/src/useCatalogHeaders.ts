/** The header tools of products and of the cart's lines. */
export function useCatalogHeaders() {}
