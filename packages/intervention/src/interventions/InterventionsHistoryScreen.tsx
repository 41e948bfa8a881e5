/*
 * Lists the interventions that are finished, on whatever day they were planned.
 */
import { InterventionsListView } from './InterventionsListView';

const STATUSES = ['Finished'] as const;

export const InterventionsHistoryScreen = () => <InterventionsListView statuses={STATUSES} />;
