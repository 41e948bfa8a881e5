/** Class names of the server's models that the project module reads and writes. */
export const MODEL = {
  MetaModel: 'com.zolvec.meta.db.MetaModel',
  Project: 'com.zolvec.apps.project.db.Project',
  ProjectPriority: 'com.zolvec.apps.project.db.ProjectPriority',
  ProjectStatus: 'com.zolvec.apps.project.db.ProjectStatus',
  ProjectTask: 'com.zolvec.apps.project.db.ProjectTask',
  ProjectTaskCategory: 'com.zolvec.apps.project.db.ProjectTaskCategory',
  ProjectTaskLink: 'com.zolvec.apps.project.db.ProjectTaskLink',
  ProjectTaskSection: 'com.zolvec.apps.project.db.ProjectTaskSection',
  ProjectVersion: 'com.zolvec.apps.businesssupport.db.ProjectVersion',
  Tag: 'com.zolvec.apps.base.db.Tag',
  TaskStatus: 'com.zolvec.apps.project.db.TaskStatus',
  TimesheetLine: 'com.zolvec.apps.hr.db.TimesheetLine',
  User: 'com.zolvec.auth.db.User',
} as const;
