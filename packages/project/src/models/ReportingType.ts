/** What the company's mobile settings may have projects report. */
export const ReportingType = {
  indicators: 'indicators',
  activities: 'activities',
  none: 'none',
} as const;
