import { InterventionsListView } from './InterventionsListView';

const STATUSES = ['Finished'];

export const InterventionsHistoryScreen = () => <InterventionsListView statuses={STATUSES} />;
