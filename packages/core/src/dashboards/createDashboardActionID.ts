export const createDashboardActionID = (id?: number) => `core_dashboard${id}_details`;
