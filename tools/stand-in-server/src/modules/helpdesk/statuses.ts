/** Ids of the ticket statuses, which the app's configuration names by their purpose. */
export const statuses = { new: 1, inProgress: 2, resolved: 3, closed: 4 };
