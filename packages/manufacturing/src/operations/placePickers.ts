/*
 * Two search bars, one for machines and one for work centers, each bound to the list in its own
 * slice and showing records by item name.
 */
import { createRecordPicker, displayItemName } from '@yav/core';
import { machineReducer, workCenterReducer } from './placeSlices';

export const MachineSearchBar = createRecordPicker({
  place: machineReducer.places.machineList,
  display: displayItemName,
  title: 'Manufacturing_Machine',
  isUntitled: true,
});

export const WorkCenterSearchBar = createRecordPicker({
  place: workCenterReducer.places.workCenterList,
  display: displayItemName,
  title: 'Manufacturing_WorkCenter',
  isUntitled: true,
});
