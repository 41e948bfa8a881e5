/*
 * Builds one server search for machines and one for work centers, then a slice around each whose
 * single list is filled by that search. The searches have to be created before the slices, which
 * take them as actions. The pickers read the resulting places.
 */
import { createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

export const searchMachines = createRecordSearch('machines/searchMachine', {
  model: MODEL.Machine,
  fieldKey: 'manufacturing_machine',
  sortKey: undefined,
  action: 'Manufacturing_SliceAction_FilterMachines',
});

export const searchWorkCenters = createRecordSearch('workCenter/searchWorkCenter', {
  model: MODEL.WorkCenter,
  fieldKey: 'manufacturing_workCenter',
  sortKey: undefined,
  action: 'Manufacturing_SliceAction_FilterWorkCenter',
});

export const searchMachineFilter = searchMachines.request;
export const searchWorkCenterFilter = searchWorkCenters.request;

export const machineReducer = createServerSlice('machines', {
  lists: { machineList: { action: searchMachines } },
});

export const workCenterReducer = createServerSlice('workCenters', {
  lists: { workCenterList: { action: searchWorkCenters } },
});
