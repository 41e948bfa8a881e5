/** What stands in the server's task model: tickets are tasks of the helpdesk. */
export const TaskType = { Task: 'task', Ticket: 'ticket' } as const;

/** Where a project takes the statuses of its tasks from. */
export const StatusManagement = {
  NoStatusManagement: 1,
  ManageByProject: 2,
  ManageByCategory: 4,
} as const;
