export const TimeType = {
  /** What a card of spent time shows: its colours are those of a timer's or a timesheet's statuses. */
  mode: { Timer: 1, Timesheet: 2 },
} as const;

export type TimeMode = (typeof TimeType.mode)[keyof typeof TimeType.mode];
