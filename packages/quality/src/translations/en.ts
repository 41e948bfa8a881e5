/** The texts of the quality module. The operation names complete "Failed to ...". */
export const en = {
  Quality_Quality: 'Quality',
  Quality_ControlEntries: 'Control entries',
  Quality_ControlEntry: 'Control entry',
  Quality_Sample: 'Sample',
  Quality_SampleCount: 'Sample count',
  Quality_Characteristic: 'Characteristic',
  Quality_Status_Draft: 'Draft',
  Quality_Status_InProgress: 'In progress',
  Quality_Status_Completed: 'Completed',
  Quality_Status_Canceled: 'Canceled',
  Quality_RefreshControlEntry: 'Refresh control entry',
  Quality_ControlPlan: 'Control plan',
  Quality_MarkAsCompleted: 'Mark as completed',
  Quality_FillingMethod: 'Filling method',
  Quality_FillingMethod_Sample: 'By sample',
  Quality_FillingMethod_Characteristic: 'By characteristic',
  Quality_ControlResult_Compliant: 'Compliant',
  Quality_ControlResult_NotCompliant: 'Not compliant',
  Quality_ControlResult_NotControlled: 'Not controlled',
  Quality_ConformityResult: 'Conformity result',
  Quality_SliceAction_SearchControlEntry: 'search control entries',
  Quality_SliceAction_FetchControlEntryById: 'fetch control entry by id',
  Quality_SliceAction_SearchControlEntrySample: 'search control entry samples',
  Quality_SliceAction_FetchControlPlan: 'fetch control plan',
  Quality_SliceAction_SearchControlEntrySampleLine: 'search control entry sample lines',
  Quality_SliceAction_FetchControlEntrySampleLine: 'fetch control entry sample line',
  Quality_SliceAction_UpdateControlEntry: 'update control entry',
};

declare module '@yav/core' {
  interface TextTable extends Record<keyof typeof en, string> {}
}
