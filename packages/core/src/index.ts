// Application

export { Application } from './application/Application';
export { ContextedApplication } from './application/ContextedApplication';
export { ContextsProvider } from './application/ContextsProvider';
export { RootNavigator } from './application/RootNavigator';
export { ErrorScreen } from './errors/ErrorScreen';
export type { AppConfiguration } from './session/AppConfiguration';

// Modules

export type {
  Module,
  ModuleCompatibility,
  ModuleMenu,
  ModuleModels,
  ModuleScreen,
  ModuleScreens,
  ModuleTool,
} from './modules/Module';
export { mergeModuleModels } from './modules/mergeModuleModels';
export { modulesProvider } from './modules/modulesProvider';
export { useModules } from './modules/useModules';
export { useModulesInitialisation } from './modules/useModulesInitialisation';

// Store

export { configGlobalStore } from './application/configGlobalStore';
export { getFileDetails } from './files/metafileSlice';
export { SaveButton } from './screens/SaveButton';
export { SavedInput } from './screens/SavedInput';
export { useBlockedApp } from './screens/useBlockedApp';
export { useFinishedFields, useSaveAndLeave } from './screens/useSaveAndLeave';
export { type StoredRecord, useStoredRecord } from './screens/useStoredRecord';
export { useTaps } from './screens/useTaps';
export { disableOnline, enableOnline, useEffectOnline, useOnline } from './server/onlineSlice';
export { createRecordFetch, type ReadById } from './store/createRecordFetch';
export { createRecordSearch } from './store/createRecordSearch';
export { createServerAction, type FollowUpContext, isDone } from './store/createServerAction';
export { createServerSlice } from './store/createServerSlice';
export {
  generateInifiniteScrollCases,
  type InfiniteScrollState,
  manageInfiteScrollState,
} from './store/generateInifiniteScrollCases';
export { getNewestRecord } from './store/getNewestRecord';
export { getOwnedList, getOwnedValue, getOwnerId } from './store/getOwnedList';
export { getSlice } from './store/getSlice';
export type { ListPlace, RecordPlace } from './store/places';
export { readVersion } from './store/readVersion';
export { SavedFields } from './store/SavedFields';
export type * from './store/StoreState';
export { TapCounter, type TapTarget } from './store/TapCounter';
export { type Dispatch, type StoreAction, useDispatch } from './store/useDispatch';
export { useEnteredValue } from './store/useEnteredValue';
export { usePressedValue } from './store/usePressedValue';
export { useReadFailure } from './store/useReadFailure';
export { useSaveAside, useSaveOnce } from './store/useSaveOnce';
export { useSelector } from './store/useSelector';
export { useStoredList } from './store/useStoredList';
export { writeInTurn } from './store/writeInTurn';
export { useIsWriting } from './store/writingScreens';

// Server access

export type { ActionApi, ActionRequest } from './server/ActionApi';
export {
  actionProvider,
  getActionApi,
  registerActionApi,
  useActionApi,
} from './server/actionApiProvider';
export { fieldsParserMiddleware } from './server/fieldsParserMiddleware';
export { GatewayActionApi } from './server/GatewayActionApi';
export { GatewayModelApi } from './server/GatewayModelApi';
export { getApiResponseData, getFirstData } from './server/getApiResponseData';
export { getChoiceCriteria } from './server/getChoiceCriteria';
export { getDayCriteria } from './server/getDayCriteria';
export { getEqualityCriteria } from './server/getEqualityCriteria';
export { getIdCriteria } from './server/getIdCriteria';
export { httpApiProvider } from './server/HttpApiProvider';
export { type ApiCallOptions, handlerApiCall, handlerError } from './server/handlerApiCall';
export { type ModelApi, REQUEST_LIMIT } from './server/ModelApi';
export { getModelApi, provider, registerModelApi, useModelApi } from './server/modelApiProvider';
export { nothingToAsk } from './server/nothingToAsk';
export {
  getObjectFields,
  getSearchCriterias,
  getSortFields,
  objectFieldsProvider,
} from './server/ObjectFieldsProvider';
export { perSession, watchSession } from './server/openSession';
export { QenModelApi } from './server/QenModelApi';
export { createStandardFetch, createStandardSearch } from './server/RequestBuilder';
export { useRereadEffect } from './server/RereadRows';
export type { RestResponse, ServerFailure, ServerReply } from './server/RestResponse';
export { RouterProvider, type RouteTable } from './server/RouterProvider';
export { removeRecord, writeRecord } from './server/recordWrites';
export type { Criteria, CriteriaGroup, SearchCriterion } from './server/SearchCriterion';
export { SessionQueue } from './server/SessionQueue';
export { type ObjectFieldSchema, schemaContructor } from './server/schemaContructor';
export { sendInTurn } from './server/sendInTurn';
export { traceError } from './server/traceError';
export { translationMiddleware } from './server/translationMiddleware';
export { useAnswer } from './server/useAnswer';
export { YavActionApi } from './server/YavActionApi';
export type { Decimal, LooseRecord, ServerRecord } from './values/records';

// Session

export { PasswordInput } from './forms/PasswordInput';
export { getNetInfo } from './server/getNetInfo';
export {
  authReducer,
  clearError,
  isUrlValid,
  login,
  logout,
  setAppVersion,
  updateAuthState,
} from './session/authSlice';
export { DefaultCheckbox } from './session/DefaultCheckbox';
export { ErrorText } from './session/ErrorText';
export { LogoImage } from './session/LogoImage';
export { PopupCreateSession } from './session/PopupCreateSession';
export { PopupEditSession } from './session/PopupEditSession';
export { PopupSession } from './session/PopupSession';
export type { Session } from './session/Session';
export { SessionCard } from './session/SessionCard';
export { SessionInputs } from './session/SessionInputs';
export { SessionListCard } from './session/SessionListCard';
export { SessionNameInput } from './session/SessionNameInput';
export { sessionStorage } from './session/sessionStorage';
export { UrlInput } from './session/UrlInput';
export { UsernameInput } from './session/UsernameInput';
export { getStorageUrl, saveUrlInStorage, URL_STORAGE_KEY } from './session/urlStorage';
export { useSessions } from './session/useSessions';

// Selections

export { createSelectionPicker } from './selections/createSelectionPicker';
export { declareSelection } from './selections/declareSelection';
export { getTypes } from './selections/getTypes';
export type * from './selections/SelectionTable';
export { initSelections, registerTypes } from './selections/selectionProvider';
export type { SelectionItem, TypeObject } from './selections/TypeObject';
export { type ShownState, useStateLook } from './selections/useStateLook';
export { type ChipItem, useTypeHelpers } from './selections/useTypeHelpers';
export { useTypes } from './selections/useTypes';

// Background processes

export { getProcessStatusColor } from './processes/getProcessStatusColor';
export { LoaderPopup } from './processes/LoaderPopup';
export { ProcessCard } from './processes/ProcessCard';
export { type ProcessItem, ProcessStatus } from './processes/ProcessItem';
export { processProvider } from './processes/processProvider';
export { processStorage } from './processes/processStorage';
export { useLoaderListener } from './processes/useLoaderListener';

// Translations

export { postTranslations } from './languages/postTranslations';
export { selectLanguage } from './languages/selectLanguage';
export { Translator } from './languages/Translator';
export { configI18n } from './translations/configI18n';
export { getTranslations } from './translations/getTranslations';
export { i18nProvider } from './translations/i18nProvider';
// The build finds the file of what is named alone.
export * from './translations/TextTable';
export { uncheckedText } from './translations/TextTable';
export { type TextTranslator, useTranslator } from './translations/useTranslator';

// Storage

export { Storage, storage } from './storage/storage';
export { useStorage } from './storage/useStorage';

// Navigation

export { Navigator } from './drawer/Navigator';
export { useAwaitedRecord } from './screens/awaitedRecord';
export { EntryScreen } from './screens/EntryScreen';
export { FailedRead, FailedReadScreen } from './screens/FailedReadScreen';
export { getModelId } from './screens/getModelId';
export { isModel } from './screens/isModel';
export { joinRecords } from './screens/joinRecords';
export { lazyScreen } from './screens/lazyScreen';
export { RecordScreen, RecordScrollView } from './screens/RecordScreen';
export type { ScreenContext } from './screens/ScreenContext';
// Only what is exported by a star can be extended by the modules.
export * from './screens/ScreenParams';
export { uncheckedScreen } from './screens/ScreenParams';
export { useEffectInFront } from './screens/useEffectInFront';
export { useFirstRows } from './screens/useFirstRows';
export { useFollowedRead } from './screens/useFollowedRead';
export { useFreshButton } from './screens/useFreshButton';
export { useIsFocused } from './screens/useIsFocused';
export { type Navigation, useNavigation } from './screens/useNavigation';
export { useReadInFront } from './screens/useReadInFront';
export { useRecordsOf } from './screens/useRecordsOf';
export { useReferredRecords } from './screens/useReferredRecords';
export { useRetryOnReturn } from './screens/useRetryOnReturn';
export { useReturnEffect } from './screens/useReturnEffect';
export { GlobalToolBox } from './toolbox/GlobalToolBox';
export { useActiveScreen } from './toolbox/useActiveScreen';
export { useContextRegister } from './toolbox/useContextRegister';

// User area and dashboards

export { RefreshChart } from './dashboards/RefreshChart';
export { authModule } from './userArea/authModule';
export { fetchCompanies } from './userArea/companySlice';
export { uploadTranslations } from './userArea/configSlice';
export { fetchLocalizations } from './userArea/localizationSlice';
export { SettingsScreen } from './userArea/SettingsScreen';
export { UserScreen } from './userArea/UserScreen';
export { useConfigUpdater } from './userArea/useConfigUpdater';
export { getLoggedUser, postUser, searchCompany, searchLocalization } from './userArea/userAreaApi';
export {
  changeActiveCompany,
  changeDefaultStockLocation,
  fetchActiveUser,
  type UserRecord,
  type UserState,
  updateActiveUser,
} from './userArea/userSlice';
export { useStorageUpdater } from './userArea/useStorageUpdater';

// Header

export { fetchOptionsOfHeaderKey, headerActionsProvider } from './header/HeaderActionsProvider';
export { HeaderBand } from './header/HeaderBand';
export { type HeaderBandEntry, HeaderBandHelper } from './header/HeaderBandHelper';
export { HeaderBandList } from './header/HeaderBandList';
export { HeaderBandProvider } from './header/HeaderBandProvider';
export type { HeaderAction, HeaderOptions } from './header/HeaderOptions';
export { useHeaderAction } from './header/useHeaderAction';
export { useHeaderActions } from './header/useHeaderActions';
export { useHeaderBand } from './header/useHeaderBand';
export { useHeaderOptions } from './header/useHeaderOptions';
export { useRefreshAction } from './header/useRefreshAction';
export { HeaderOptionMenuItem } from './recordTools/HeaderOptionMenuItem';
export { HeaderOptionsMenu } from './recordTools/HeaderOptionsMenu';
export { useBasicActions } from './recordTools/useBasicActions';
export { useCreationHeader } from './recordTools/useCreationHeader';
export { useRecordHeader } from './recordTools/useRecordHeader';

// Permissions

export type { ModelAccess, Permission } from './permissions/Permission';
export { useIsAdmin } from './permissions/useIsAdmin';
export { usePermissionsFetcher } from './permissions/usePermissionsFetcher';
export { useFieldPermitted, useFieldsPermissions, usePermitted } from './permissions/usePermitted';

// Forms

export { ConfirmationPopup } from './forms/ConfirmationPopup';
export { ConstraintsValidatorPopup } from './forms/ConstraintsValidatorPopup';
export { CustomPasswordInput } from './forms/CustomPasswordInput';
export { customField } from './forms/customField';
export { Field as FieldComponent } from './forms/Field';
export { FloatingTools } from './forms/FloatingTools';
export type {
  FormConfig,
  FormField,
  FormFieldDependency,
  FormPanel,
  FormRule,
  FormRuleContext,
  FormsRegister,
} from './forms/FormConfig';
export { FormScreen } from './forms/FormScreen';
export { FormView } from './forms/FormView';
export { formConfigsProvider } from './forms/formConfigsProvider';
export type { FormAction, FormActionContext } from './forms/getActionConfig';
export type { InForm } from './forms/InForm';
export { NumberField } from './forms/NumberField';
export { Panel as PanelComponent } from './forms/Panel';
export { ScreenTabs } from './forms/ScreenTabs';
export { useConfirmedLoss, useConfirmedScreenLoss } from './forms/useConfirmedLoss';
export { useFormRun, useProposalNote, useSaveAlong } from './forms/useFormRun';
export type { FormScreenAction } from './forms/useScreenActions';
export type { Hindrance } from './store/FieldWork';
export { useFieldWork } from './store/useFieldWork';
export { useUnsavedEntry } from './store/useUnsavedEntry';

// Custom fields

export { CustomButton } from './customFields/CustomButton';
export { CustomFieldForm, OpenCustomFieldForm } from './customFields/CustomFieldForm';
export { CustomPicker } from './customFields/CustomPicker';
export { CustomSearchBar } from './customFields/CustomSearchBar';
export { CustomTagList } from './customFields/CustomTagList';
export { combinedFormula, reverseFormula } from './customFields/combineFormulas';
export { createFormulaFunction } from './customFields/createFormulaFunction';
export {
  executeButtonAction,
  fetchData,
  fetchJsonFieldsOfModel,
  fetchMetaConfig,
  fetchModelFields,
  fetchObject,
  fetchObjectModelTypes,
  fetchSelectionOptions,
  updateJsonFieldsObject,
} from './customFields/customFieldApi';
export { getAttrsValue, mapFormToStudioFields } from './customFields/customFieldValues';
export { evaluateFormulaWithObject } from './customFields/evaluateFormulaWithObject';
export { manageDependsOnFormula } from './customFields/manageDependsOnFormula';
export { mapStudioFields } from './customFields/mapStudioFields';
export { mapStudioFieldsWithFormula } from './customFields/mapStudioFieldsWithFormula';
export type { StudioField } from './customFields/StudioField';
export { type ReadCustomFields, useCustomFields } from './customFields/useCustomFields';
export { useFieldPermitter } from './customFields/useFieldPermitter';

// Messages

export type { MailFlags, MailMessage } from './messages/MailMessage';
export { MailMessageCard } from './messages/MailMessageCard';
export { MailMessageCommentCard } from './messages/MailMessageCommentCard';
export { MailMessageNotificationCard } from './messages/MailMessageNotificationCard';
export { MailMessageNotificationType } from './messages/MailMessageNotificationType';
export { MailMessageReadIcon } from './messages/MailMessageReadIcon';
export { MailMessageType } from './messages/MailMessageType';
export { MailMessageView } from './messages/MailMessageView';

// Attached files, printing, anomalies

export { Anomaly } from './anomalies/Anomaly';
export { AnomalyBubble } from './anomalies/AnomalyBubble';
export { AnomalyList } from './anomalies/AnomalyList';
export { AttachedFilesView } from './attachments/AttachedFilesView';
export { PopupPrintTemplate } from './printing/PopupPrintTemplate';

// Scans and photos

export { Camera } from './scanning/Camera';
export {
  clearBarcode,
  disableCameraScanner,
  enableCameraScanner,
  type ScannedCode,
  scanBarcode,
} from './scanning/cameraScannerSlice';
export {
  cameraReducer,
  clearPhoto,
  disableCamera,
  enableCamera,
  type Photo,
  takePhoto,
} from './scanning/cameraSlice';
export { InputBarCodeCard } from './scanning/InputBarCodeCard';
export { Scanner } from './scanning/Scanner';
export { ScannerAutocompleteSearch } from './scanning/ScannerAutocompleteSearch';
export {
  clearScan,
  disableScan,
  enableScan,
  scannerReducer,
  scanValue,
} from './scanning/scannerSlice';
export { useCameraScannerActivator } from './scanning/useCameraScannerActivator';
export { useCameraScannerSelector } from './scanning/useCameraScannerSelector';
export { useCameraScannerValueByKey } from './scanning/useCameraScannerValueByKey';
export { useCameraSelector } from './scanning/useCameraSelector';
export { useCameraValueByKey } from './scanning/useCameraValueByKey';
export { useScanActivator } from './scanning/useScanActivator';
export { useScannedValueByKey } from './scanning/useScannedValueByKey';
export { useScannerDeviceActivator } from './scanning/useScannerDeviceActivator';
export { useScannerSelector } from './scanning/useScannerSelector';
export { useTakenScan } from './scanning/useTakenScan';

// Files

export { CameraButton } from './files/CameraButton';
export { deleteMetaFile } from './files/deleteMetaFile';
export { createFileSenders, FileSender } from './files/FileSender';
export type { FileUpload, PickedDocument } from './files/FileUpload';
export { fetchFileDetails } from './files/fetchFileDetails';
export { formatFileSize } from './files/formatFileSize';
export { handleDocumentSelection } from './files/handleDocumentSelection';
export { isMetaFile, type MetaFile } from './files/MetaFile';
export { openFileInExternalApp } from './files/openFileInExternalApp';
export { PictureIcon } from './files/PictureIcon';
export { SignatureInput } from './files/SignatureInput';
export { UploadFileInput } from './files/UploadFileInput';
export { uploadBase64 } from './files/uploadBase64';
export { uploadFile } from './files/uploadFile';
export { useBinaryImageUri } from './files/useBinaryImageUri';
export { useBinaryPictureUri } from './files/useBinaryPictureUri';
export { useFileSession } from './files/useFileSession';
export { useMetafileUri } from './files/useMetafileUri';
export { PICTURE_LAYOUT, usePictureImage } from './files/usePictureImage';
export { useStoredFileActions } from './files/useStoredFileActions';
export { useTakenPhoto } from './files/useTakenPhoto';
export { YAVImage } from './files/YAVImage';
export { YAVImageBubble } from './files/YAVImageBubble';

// Device

export { clipboardProvider } from './device/clipboardProvider';
export { contactProvider } from './device/contactProvider';
export type { MapPoint } from './device/createGoogleMapsDirectionsURL';
export { linkingProvider } from './device/linkingProvider';
export type { ContactData } from './device/parseContactData';
export { SocialNetworkLinks } from './device/SocialNetworkLinks';
export { showDeviceToast } from './device/showDeviceToast';
export { showToastMessage } from './device/showToastMessage';
export { Toast } from './device/Toast';
export { tellNotSaved } from './device/tellNotSaved';
export { toastProvider } from './device/toastProvider';
export type { ToastRequest } from './device/toasts';
export { WebView } from './screens/WebView';

// Dates

export { DateDisplay } from './dates/DateDisplay';
export { DateInput } from './dates/DateInput';
export { DateInputUtils } from './dates/DateInputUtils';
export { DatePicker } from './dates/DatePicker';
export { FocusScreen } from './dates/FocusScreen';
export { formatDateItem } from './dates/formatDateItem';
export { PeriodDisplay } from './dates/PeriodDisplay';
export { PeriodInput } from './dates/PeriodInput';
export { ServerStopwatch } from './dates/ServerStopwatch';
export { Stopwatch } from './dates/Stopwatch';
export { StopwatchType } from './dates/StopwatchType';
export { Timer } from './dates/Timer';
export { TrackItem } from './dates/TrackItem';
export { useAppReturn } from './dates/useAppReturn';
export { useArrivalTime } from './dates/useArrivalTime';

// Planning and code

export { CodeHighlighter } from './codeHighlighter/CodeHighlighter';
export { CodeHighlighterLanguage } from './codeHighlighter/CodeHighlighterLanguage';
export { CodeHighlighterTheme } from './codeHighlighter/CodeHighlighterTheme';
export { jsonPrettier } from './codeHighlighter/jsonPrettier';
export type { AgendaDayItem, AgendaItem } from './planning/agendaItems';
export { PlanningView } from './planning/PlanningView';
export { updateAgendaItems } from './planning/updateAgendaItems';

// Parts of a record's screens

export { EditButton } from './recordViews/EditButton';
export { FoldedCards } from './recordViews/FoldedCards';
export { LabelledValues } from './recordViews/LabelledValues';
export { PartnerCard } from './recordViews/PartnerCard';
export { PartnerReachCard } from './recordViews/PartnerReachCard';
export { ReachCard } from './recordViews/ReachCard';
export { RecordSummary } from './recordViews/RecordSummary';
export { ShownRecordsView } from './recordViews/ShownRecordsView';
export { StatusCard, type StatusCardProps } from './recordViews/StatusCard';

// Search lists

export { PrintTemplateSearchBar } from './printing/PrintTemplateSearchBar';
export { createRecordChoice } from './searchLists/createRecordChoice';
export { createRecordPicker } from './searchLists/createRecordPicker';
export { LinesCard, type LinesCardProps } from './searchLists/LinesCard';
export type { FilterFieldProps, ListFilter } from './searchLists/ListFilter';
export {
  dayFilter,
  recordFilter,
  recordsFilter,
  rowChipsFilter,
  rowTextFilter,
  selectionFilter,
  switchFilter,
  toggleFilter,
} from './searchLists/listFilters';
export { RecordChoice, type RecordChoiceProps } from './searchLists/RecordChoice';
export { RecordLines } from './searchLists/RecordLines';
export { type RecordCardProps, RecordList, type RecordListTable } from './searchLists/RecordList';
export { RecordListScreen } from './searchLists/RecordListScreen';
export { SearchListView } from './searchLists/SearchListView';
export { SearchTreeView } from './searchLists/SearchTreeView';
export { SelectionChips } from './searchLists/SelectionChips';
export { SingleSelectSearchListView } from './searchLists/SingleSelectSearchListView';
export { type RecordSearchBarProps, StoreSearchBar } from './searchLists/StoreSearchBar';
export { SwitchedListScreen } from './searchLists/SwitchedListScreen';
export { UserSearchBar } from './searchLists/UserSearchBar';
export { useNoOpening } from './searchLists/useNoOpening';
export { useRecordOpening } from './searchLists/useRecordOpening';
export { useWholeList } from './searchLists/useWholeList';
export { PopupApplicationInformation } from './session/PopupApplicationInformation';
export { PopupMinimalRequiredVersion } from './session/PopupMinimalRequiredVersion';

// Utilities

export { getDay, getFullDateItems, getMonth } from './translations/dateTexts';
export { useDateFormat } from './translations/useDateFormat';
export {
  useQuantityFormat,
  useTwoDecimalFormat,
  useUnitPriceFormat,
} from './translations/useNumberFormats';
export type { DateValue } from './values/calendar';
export {
  calculateDiff,
  diffDate,
  formatDate,
  formatDateTime,
  formatTime,
  formatTwoNumber,
  getDateZonesISOString,
  getEndOfDay,
  getNextMonth,
  getNowDateZonesISOString,
  getPreviousMonth,
  getStartOfDay,
  ISODateTimeToDate,
  incrementDate,
  isDate,
  isDateTime,
  isToday,
  sameDate,
} from './values/calendar';
export {
  formatDuration,
  formatDurationToMiliseconds,
  getIntegerPart,
  hoursToMilliseconds,
} from './values/durations';
export {
  areObjectsEquals,
  filterChip,
  filterChipCriteria,
  filterList,
  filterListContain,
  getLastItem,
  getNextItem,
  type SelectedChip,
} from './values/lists';
export {
  displayItemFullname,
  displayItemName,
  displayItemTitle,
  fetchJsonField,
  filterObjectsFields,
  formatRequestBody,
  isEmpty,
  isPlainObject,
  pickFieldsOfObject,
} from './values/records';
export {
  checkNullString,
  formatScan,
  formatURL,
  getPlainText,
  isHtml,
  splitInTwo,
  stringNoAccent,
} from './values/texts';
export { useEffectDebugger } from './values/useEffectDebugger';
