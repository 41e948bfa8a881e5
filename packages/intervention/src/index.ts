export { DropdownCards } from './details/DropdownCards';
export { DropdownGeneralView } from './details/DropdownGeneralView';
export { GeneralInformationView } from './details/GeneralInformationView';
export { GtCard } from './details/GtCard';
export { HistoryView } from './details/HistoryView';
export { InterventionHeader } from './details/InterventionHeader';
export { EquipmentActionCard } from './equipment/EquipmentActionCard';
export { EquipmentCard } from './equipment/EquipmentCard';
export { EquipmentDetailsHeader } from './equipment/EquipmentDetailsHeader';
export { EquipmentType as Equipment } from './equipment/EquipmentType';
export {
  archiveEquipment as archiveEquipmentApi,
  copyEquipment as copyEquipmentApi,
  deleteEquipment as deleteEquipmentApi,
  saveEquipment as saveEquipmentApi,
} from './equipment/equipmentApi';
export {
  archiveEquipment,
  copyEquipment,
  deleteEquipment,
  fetchNumberClientEquipment,
  fetchNumberInterventionEquipment,
  getEquipmentById,
  getEquipmentByIdApi,
  saveEquipment,
  searchEquipment,
  searchEquipmentApi,
  searchEquipmentToLink,
  searchEquipmentToLinkApi,
  searchInterventionEquipment,
  searchInterventionEquipmentApi,
  searchPlaceEquipment,
  searchPlaceEquipmentApi,
} from './equipment/equipmentSlice';
export { EquipmentLineCard } from './equipmentDetails/EquipmentLineCard';
export { searchEquipmentLine, searchEquipmentLineApi } from './equipmentDetails/equipmentLineSlice';
export { ClientProspectSearchBar } from './equipmentForm/ClientProspectSearchBar';
export { ContractSearchBar } from './equipmentForm/ContractSearchBar';
export {
  searchClientAndProspect,
  searchClientAndProspectApi,
} from './equipmentForm/clientAndProspectSlice';
export { searchContract, searchContractApi } from './equipmentForm/contractSlice';
export { EquipmentFamilySearchBar } from './equipmentForm/EquipmentFamilySearchBar';
export {
  searchEquipmentFamily,
  searchEquipmentFamilyApi,
} from './equipmentForm/equipmentFamilySlice';
export { PlaceEquipmentSearchBar } from './equipmentForm/PlaceEquipmentSearchBar';
export { TypePicker } from './equipmentForm/TypePicker';
export {
  createEquipmentPicture,
  createEquipmentPictureApi,
  deleteEquipmentPicture,
  deleteEquipmentPictureApi,
  searchEquipmentPicture,
  searchEquipmentPictureApi,
} from './equipmentPictures/equipmentPictureSlice';
export { PictureCard } from './equipmentPictures/PictureCard';
export { PicturesRow } from './equipmentPictures/PicturesRow';
export { EquipmentModeSwitch } from './equipmentTab/EquipmentModeSwitch';
export { EquipmentView } from './equipmentTab/EquipmentView';
export { LinkEquipmentPopup } from './equipmentTab/LinkEquipmentPopup';
export {
  ActiveInterventionScreen,
  DayInterventionsScreen,
  InterventionDetailsScreen,
  InterventionNoteFormScreen,
  InterventionQuestionFormScreen,
  InterventionsHistoryScreen,
  PlannedInterventionsScreen,
} from './InterventionScreens';
export { InterventionModule } from './interventionModule';
export { InterventionCard } from './interventions/InterventionCard';
export { InterventionDetailCard } from './interventions/InterventionDetailCard';
export { InterventionsListView } from './interventions/InterventionsListView';
export { InterventionType as Intervention } from './interventions/InterventionType';
export {
  linkEquipment as linkEquipmentApi,
  unlinkEquipment as unlinkEquipmentApi,
  updateInterventionStatus as updateInterventionStatusApi,
} from './interventions/interventionApi';
export {
  fetchActiveIntervention,
  fetchActiveInterventionApi,
  fetchIntervention,
  fetchInterventionApi,
  fetchInterventionById,
  fetchInterventionByIdApi,
  linkEquipment,
  searchHistoryInterventionByEquipment,
  searchHistoryInterventionByEquipmentApi,
  unlinkEquipment,
  updateInterventionStatus,
} from './interventions/interventionSlice';
export { InterventionNoteTypePicker } from './notes/InterventionNoteTypePicker';
export {
  createInterventionNote as createInterventionNoteApi,
  deleteInterventionNote as deleteInterventionNoteApi,
  updateInterventionNote as updateInterventionNoteApi,
} from './notes/interventionNoteApi';
export {
  createInterventionNote,
  deleteInterventionNote,
  fetchInterventionNote,
  fetchInterventionNoteApi,
  fetchInterventionNoteById,
  fetchInterventionNoteByIdApi,
  fetchInterventionNoteType,
  fetchInterventionNoteTypeApi,
  updateInterventionNote,
} from './notes/interventionNoteSlice';
export { NoteCard } from './notes/NoteCard';
export { NoteDetailCard } from './notes/NoteDetailCard';
export { NoteView } from './notes/NoteView';
export { QuestionAdvancedMonitoring } from './survey/QuestionAdvancedMonitoring';
export { QuestionCard } from './survey/QuestionCard';
export { QuestionCheckbox } from './survey/QuestionCheckbox';
export { QuestionList } from './survey/QuestionList';
export { QuestionMeasure } from './survey/QuestionMeasure';
export { QuestionType as Question } from './survey/QuestionType';
export {
  fetchQuestion,
  fetchQuestionApi,
  fetchQuestionById,
  fetchQuestionByIdApi,
  fetchRange,
  fetchRangeApi,
  updateQuestion,
  updateQuestionApi,
} from './survey/questionSlice';
export { SurveyRangeNavigation } from './survey/SurveyRangeNavigation';
export { SurveyView } from './survey/SurveyView';
