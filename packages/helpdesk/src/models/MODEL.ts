/** Class names of the server's models that the helpdesk module reads and writes. */
export const MODEL = {
  Partner: 'com.zolvec.apps.base.db.Partner',
  Project: 'com.zolvec.apps.project.db.Project',
  Ticket: 'com.zolvec.apps.helpdesk.db.Ticket',
  TicketStatus: 'com.zolvec.apps.helpdesk.db.TicketStatus',
  TicketType: 'com.zolvec.apps.helpdesk.db.TicketType',
  Timer: 'com.zolvec.apps.base.db.Timer',
  TimerHistory: 'com.zolvec.apps.base.db.TimerHistory',
} as const;
