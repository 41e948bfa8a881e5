/** What expense reports and timesheets have in common; the later statuses differ. */
export const REPORT_STATUS = { Draft: 1, WaitingValidation: 2, Validate: 3 } as const;
