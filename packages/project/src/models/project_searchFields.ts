const NAME = ['name'];

/** What a typed text is matched against. */
export const project_searchFields: Record<string, string[]> = {
  project_project: ['name', 'code', 'clientPartner.name', 'parentProject.fullName'],
  project_projectTask: NAME,
  project_projectTaskCategory: NAME,
  project_projectTaskSection: NAME,
  project_projectPriority: NAME,
  project_taskStatus: NAME,
};
