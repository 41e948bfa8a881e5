/** Class names of the server's models that the quality module reads and writes. */
export const MODEL = {
  ControlEntry: 'com.zolvec.apps.quality.db.ControlEntry',
  ControlEntrySample: 'com.zolvec.apps.quality.db.ControlEntrySample',
  /** A line of a sample: one line of the control plan, controlled on it. */
  ControlEntryPlanLine: 'com.zolvec.apps.quality.db.ControlEntryPlanLine',
  ControlPlan: 'com.zolvec.apps.quality.db.ControlPlan',
} as const;
