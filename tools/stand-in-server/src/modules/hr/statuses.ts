export const expenseStatuses = {
  draft: 1,
  waiting: 2,
  validated: 3,
  reimbursed: 4,
  refused: 5,
  cancelled: 6,
};

export const timesheetStatuses = { draft: 1, waiting: 2, validated: 3, refused: 4, cancelled: 5 };

export const timerStatuses = { draft: 1, running: 2, paused: 3, stopped: 4 };
