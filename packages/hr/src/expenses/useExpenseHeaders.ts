/** The header's tools of the expense screens; runs logged out, too. */
export function useExpenseHeaders() {}
