export { ControlEntryCard } from './controlEntries/ControlEntryCard';
export { ControlEntryHeader } from './controlEntries/ControlEntryHeader';
export {
  type ControlEntryProgressValues,
  getProgressValues as getProgressValuesApi,
  updateControlEntry as updateControlEntryApi,
} from './controlEntries/controlEntryApi';
export {
  fetchControlEntryById,
  fetchControlEntryByIdApi,
  searchControlEntry,
  searchControlEntryApi,
  updateControlEntry,
} from './controlEntries/controlEntrySlice';
export { ControlEntryDetailsButtons } from './details/ControlEntryDetailsButtons';
export { ControlEntryDetailsHeader } from './details/ControlEntryDetailsHeader';
export { ControlEntrySampleCard } from './details/ControlEntrySampleCard';
export {
  searchControlEntrySample,
  searchControlEntrySampleApi,
} from './details/controlEntrySampleSlice';
export { ControlEntry } from './form/ControlEntry';
export { ControlEntryFormButtons } from './form/ControlEntryFormButtons';
export { ControlEntryFormHeader } from './form/ControlEntryFormHeader';
export { ControlEntrySampleLineHeader } from './form/ControlEntrySampleLineHeader';
export { FillingMethodAlert } from './form/FillingMethodAlert';
export { NavigationButton } from './form/NavigationButton';
export { QualityModule } from './QualityModule';
export {
  ControlEntryDetailsScreen,
  ControlEntryFormScreen,
  ControlEntryListScreen,
} from './QualityScreens';
export { checkComformity } from './sampleLines/checkComformity';
export {
  fetchControlEntrySampleLine,
  fetchControlEntrySampleLineApi,
  searchControlEntrySampleLineApi,
  searchControlEntrySampleLineOfControlEntry,
  searchControlEntrySampleLineOfControlEntryApi,
} from './sampleLines/controlEntrySampleLineSlice';
export {
  fetchControlPlanById,
  fetchControlPlanByIdApi,
} from './sampleLines/controlPlanSlice';
