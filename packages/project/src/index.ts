export { PartnerCard } from '@yav/core';
export { ReportingType } from './models/ReportingType';
export {
  ActiveProjectScreen,
  BuisnessProjectScreen,
  ProjectDetailsScreen,
  ProjectScreen,
  TaskDetailsScreen,
  TaskFormScreen,
  TaskListScreen,
} from './ProjectScreens';
export { DropdownInvoicing } from './projectDetails/DropdownInvoicing';
export { DropdownMembers } from './projectDetails/DropdownMembers';
export { GeneralInformationView } from './projectDetails/GeneralInformationView';
export { PartnerActionCard } from './projectDetails/PartnerActionCard';
export { ProjectDropdownCards } from './projectDetails/ProjectDropdownCards';
export { ProjectHeader } from './projectDetails/ProjectHeader';
export { ProjectSiteTags } from './projectDetails/ProjectSiteTags';
export { SubProjectView } from './projectDetails/SubProjectView';
export { ProjectModule } from './projectModule';
export { DatesDisplay } from './projects/DatesDisplay';
export { ProjectCard } from './projects/ProjectCard';
export { ProjectListView } from './projects/ProjectListView';
export { ProjectSearchBar } from './projects/ProjectSearchBar';
export { ProjectSimpleCard } from './projects/ProjectSimpleCard';
export {
  fetchProjectById,
  fetchProjectByIdApi,
  fetchProjectStatus,
  fetchProjectStatusApi,
  searchProject,
  searchProjectApi,
  searchSubProject,
  searchSubProjectApi,
} from './projects/projectSlice';
export { ActivityCard } from './reporting/ActivityCard';
export { ActivityListView } from './reporting/ActivityListView';
export { ReportingDetailsView } from './reporting/ReportingDetailsView';
export { ReportingView } from './reporting/ReportingView';
export {
  fetchIndicator,
  previousProjectActivity as previousProjectActivityApi,
} from './reporting/reportingApi';
export { getProjectReportingIndicator } from './reporting/reportingSlice';
export { useReportingConfiguration } from './reporting/useReportingConfiguration';
export { CustomFieldPopup } from './taskDetails/CustomFieldPopup';
export { CustomSection } from './taskDetails/CustomSection';
export { DropdownTaskCharacteristics } from './taskDetails/DropdownTaskCharacteristics';
export { DropdownTaskDescription } from './taskDetails/DropdownTaskDescription';
export { ProjectTaskDropdownCards } from './taskDetails/ProjectTaskDropdownCards';
export { SectionHeader } from './taskDetails/SectionHeader';
export { TaskCustomFieldsView } from './taskDetails/TaskCustomFieldsView';
export { TaskDetailsHeader } from './taskDetails/TaskDetailsHeader';
export { TaskGeneralInformationView } from './taskDetails/TaskGeneralInformationView';
export { TaskLinkView } from './taskDetails/TaskLinkView';
export { TaskTagMultiValuePicker } from './taskForm/TaskTagMultiValuePicker';
export {
  CategorySearchBar,
  ParentTaskSearchBar,
  PrioritySearchBar,
  SectionSearchBar,
  TargetVersionSearchBar,
  TaskStatusSearchBar,
} from './taskForm/taskPickers';
export { TaskActionCard } from './tasks/TaskActionCard';
export { TaskCard } from './tasks/TaskCard';
export { TaskFilters } from './tasks/TaskFilters';
export { TaskView } from './tasks/TaskView';
export { getTag as getTagApi, saveProjectTask as saveProjectTaskApi } from './tasks/taskApi';
export {
  fetchCategoryFormById,
  fetchProjectPriority,
  fetchProjectPriorityApi,
  fetchProjectTaskCategory,
  fetchProjectTaskCategoryApi,
  fetchProjectTaskStatus,
  fetchProjectTaskStatusApi,
  searchCategory,
  searchCategoryApi,
  searchPriority,
  searchPriorityApi,
  searchSection,
  searchSectionApi,
  searchStatus,
  searchStatusApi,
  searchTargetVersion,
  searchTargetVersionApi,
} from './tasks/taskChoices';
export {
  fetchProjectTaskById,
  fetchProjectTaskByIdApi,
  getTag,
  saveProjectTask,
  searchParentTask,
  searchProjectTask,
  searchProjectTaskApi,
  searchProjectTaskLink,
  searchProjectTaskLinkApi,
  udpateFormCategory,
} from './tasks/taskSlice';
export { useTaskFilters } from './tasks/useTaskFilters';
export { LogTimeButton } from './timeLog/LogTimeButton';
export { TimeSpentGridView } from './timeLog/TimeSpentGridView';
export { TimeView } from './timeLog/TimeView';
export {
  createTimeLog,
  fetchTimesheetLinesByTask,
  fetchTimesheetLinesByTaskApi,
} from './timeLog/timeLogSlice';
