import { InterventionsListView } from './InterventionsListView';

const STATUSES = ['Planned'];

export const PlannedInterventionsScreen = () => <InterventionsListView statuses={STATUSES} />;
