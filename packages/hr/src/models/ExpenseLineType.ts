const modes = { general: 'general', kilometric: 'kilometric' } as const;

export type ExpenseLineMode = keyof typeof modes;

type Way = { fromCity?: string | null; toCity?: string | null } | null;

export const ExpenseLineType = {
  modes,

  /** A line from one city to another is paid by its distance. */
  getExpenseMode: (line?: Way): ExpenseLineMode =>
    line?.fromCity != null && line.toCity != null ? modes.kilometric : modes.general,
} as const;
