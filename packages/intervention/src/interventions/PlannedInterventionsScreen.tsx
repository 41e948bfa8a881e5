/*
 * Lists the interventions that are planned but not started, for any day.
 */
import { InterventionsListView } from './InterventionsListView';

const STATUSES = ['Planned'] as const;

export const PlannedInterventionsScreen = () => <InterventionsListView statuses={STATUSES} />;
