import { InterventionsListView } from './InterventionsListView';

const STATUSES = ['Planned', 'Started', 'Suspended'];

export const DayInterventionsScreen = () => (
  <InterventionsListView statuses={STATUSES} startsToday />
);
