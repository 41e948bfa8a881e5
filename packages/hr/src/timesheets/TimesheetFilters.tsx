import {
  type ChipItem,
  createSelectionPicker,
  type FilterFieldProps,
  type ListFilter,
  SelectionChips,
  useTypes,
} from '@yav/core';
import { createStatusFilter } from '../shared/createStatusFilter';
import { useNeedsValidation } from './useShownStatus';

const StatusPicker = createSelectionPicker({ type: 'Timesheet', title: 'Hr_Status' });

/** The statuses that a timesheet can be shown with: only two where none is validated. */
export function TimesheetFilters({ value, onChange }: FilterFieldProps<unknown>) {
  const selection = useTypes().Timesheet?.statusSelect;
  if (useNeedsValidation()) return <StatusPicker defaultValue={value} onChange={onChange} />;
  return (
    <SelectionChips
      selection={selection}
      values={[selection?.Draft, selection?.Validate]}
      selectedItems={[{ key: value }] as ChipItem[]}
      onChange={([chosen]) => onChange(chosen?.value ?? null)}
    />
  );
}

export const timesheetStatusFilter: ListFilter<number | null> = {
  ...createStatusFilter('Timesheet'),
  Field: TimesheetFilters,
};
