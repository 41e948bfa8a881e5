export { ReportingType } from './models/ReportingType';
export { ProjectModule } from './projectModule';
export {
  fetchProjectById,
  fetchProjectStatus,
  searchProject,
  searchSubProject,
} from './projects/projectSlice';
export {
  getTag as getTagApi,
  saveProjectTask as saveProjectTaskApi,
} from './tasks/taskApi';
export {
  fetchCategoryFormById,
  fetchProjectPriority,
  fetchProjectTaskCategory,
  fetchProjectTaskStatus,
  searchCategory,
  searchPriority,
  searchSection,
  searchStatus,
  searchTargetVersion,
} from './tasks/taskChoices';
export {
  fetchProjectTaskById,
  getTag,
  saveProjectTask,
  searchParentTask,
  searchProjectTask,
  searchProjectTaskLink,
  udpateFormCategory,
} from './tasks/taskSlice';
