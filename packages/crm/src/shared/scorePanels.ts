import type { FormConfig } from '@yav/core';

/** Keeps the stars of a form at its right: nothing stands in the left column. */
export const scorePanels: FormConfig['panels'] = {
  header: { direction: 'row', colSpan: 12 },
  headerLeft: { direction: 'column', colSpan: 4, parent: 'header' },
  // As wide as five stars that a finger can tell apart.
  headerRight: { direction: 'column', colSpan: 8, parent: 'header' },
};
