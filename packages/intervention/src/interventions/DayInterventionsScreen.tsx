/*
 * Lists the interventions not yet finished, opening on those planned for today.
 */
import { InterventionsListView } from './InterventionsListView';

const STATUSES = ['Planned', 'Started', 'Suspended'] as const;

export const DayInterventionsScreen = () => (
  <InterventionsListView statuses={STATUSES} startsToday />
);
