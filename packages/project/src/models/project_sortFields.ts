export const project_sortFields: Record<string, string[]> = {
  project_project: ['projectStatus.sequence', 'name'],
  project_projectVersion: ['title'],
  project_projectTaskLink: ['projectTaskLinkType.id'],
};
