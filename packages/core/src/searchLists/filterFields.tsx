import {
  ChipSelect,
  type ChipSelectItem,
  MultiValuePicker,
  type MultiValuePickerItem,
  readDate,
  ToggleButton,
  ToggleSwitch,
  useStableCallback,
} from '@yav/ui';
import { type ComponentType, useCallback, useMemo, useRef } from 'react';
import { DateInput } from '../dates/DateInput';
import { ScannerAutocompleteSearch } from '../scanning/ScannerAutocompleteSearch';
import { findSelection } from '../selections/findSelection';
import type { SelectionName } from '../selections/SelectionTable';
import { type ChipItem, useTypeHelpers } from '../selections/useTypeHelpers';
import { useTypes } from '../selections/useTypes';
import type { RecordPlace } from '../store/places';
import { ScreenWorkContext } from '../store/SavedFields';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { getDateZonesISOString, ISODateTimeToDate } from '../values/calendar';
import type { ServerRecord } from '../values/records';
import type { FilterFieldProps } from './ListFilter';
import { SelectionChips } from './SelectionChips';
import { useReadList } from './useWholeList';

export type Chosen = { key: unknown }[];

type RecordFieldProps = FilterFieldProps<ServerRecord | null> & {
  Picker: ComponentType<any>;
  pickerProps: object;
};

/** Nothing waits for a filter, also where the list stands on a record that is saved. */
export const RecordField = ({ Picker, pickerProps, value, onChange }: RecordFieldProps) => (
  <ScreenWorkContext value={null}>
    <Picker {...pickerProps} defaultValue={value} onChange={onChange} />
  </ScreenWorkContext>
);

type SelectionFieldProps = FilterFieldProps<Chosen> & {
  selectionName: SelectionName<'keys'>;
  isMulti?: boolean;
};

export function SelectionField({ selectionName, isMulti, value, onChange }: SelectionFieldProps) {
  const { keys } = selectionName;
  const selection = findSelection(useTypes(), selectionName);
  const values = useMemo(() => keys?.map((key) => selection?.[key]), [keys, selection]);
  return (
    <SelectionChips
      selection={selection}
      values={values}
      selectedItems={value as ChipItem[]}
      onChange={onChange}
      mode={isMulti ? 'multi' : 'switch'}
    />
  );
}

type RowChipsFieldProps = FilterFieldProps<Chosen> & {
  useItems: () => ChipSelectItem[];
  isMulti?: boolean;
};

export const RowChipsField = ({ useItems, isMulti, onChange }: RowChipsFieldProps) => (
  <ChipSelect
    mode={isMulti ? 'multi' : 'switch'}
    selectionItems={useItems()}
    onChangeValue={onChange}
  />
);

/** A typed text, or the record that a scanned code stands for. */
export type RowText<Found extends ServerRecord> = string | Found | null;

export type ScannedRecord<Found extends ServerRecord> = {
  find: (code: string) => Promise<Found | null>;
  display: (found: Found) => string;
};

type RowTextFieldProps<Found extends ServerRecord> = FilterFieldProps<RowText<Found>> & {
  placeholder: TextKey;
  scanKey: string;
  scanned?: ScannedRecord<Found>;
};

const displayNothing = () => '';

export function RowTextField<Found extends ServerRecord>({
  placeholder,
  scanKey,
  scanned,
  onChange,
}: RowTextFieldProps<Found>) {
  const { t } = useTranslator();
  const found = useRef<Found | null>(null);
  const report = useStableCallback(onChange);
  const takeText = useCallback(
    ({ searchValue = null }: { searchValue?: string | null }) => {
      const isFound = found.current !== null && scanned?.display(found.current) === searchValue;
      report(isFound ? found.current : searchValue);
    },
    [report, scanned],
  );
  return (
    <ScannerAutocompleteSearch
      fetchData={takeText}
      displayValue={displayNothing}
      placeholder={t(placeholder)}
      scanKeySearch={scanKey}
      readScan={
        scanned &&
        (async (code) => {
          found.current = await scanned.find(code);
          return found.current ? scanned.display(found.current) : code;
        })
      }
      isFocus
      oneFilter
    />
  );
}

type RecordsFieldProps = FilterFieldProps<Chosen> & {
  place: RecordPlace<ServerRecord[]>;
  title?: TextKey;
  placeholder?: TextKey;
};

export function RecordsField({ place, title, placeholder, value, onChange }: RecordsFieldProps) {
  const { t } = useTranslator();
  const { getCustomSelectionItems } = useTypeHelpers();
  const { records, hasFailed } = useReadList(place);
  return (
    <MultiValuePicker
      title={title && t(title)}
      placeholder={placeholder && t(placeholder)}
      listItems={getCustomSelectionItems(records, 'name') as MultiValuePickerItem[]}
      hasFailed={hasFailed}
      defaultItems={value as MultiValuePickerItem[]}
      onValueChange={onChange}
      translator={t}
    />
  );
}

export function ToggleField({
  iconName,
  value,
  onChange,
}: FilterFieldProps<boolean> & { iconName: string }) {
  const { t } = useTranslator();
  const accessibilityLabel = iconName === 'person-fill' ? t('Base_AssignedToMe') : undefined;
  return (
    <ToggleButton
      isActive={value}
      onPress={onChange}
      buttonConfig={{ iconName, accessibilityLabel, width: 40 }}
    />
  );
}

export function SwitchField({
  off,
  on,
  value,
  onChange,
}: FilterFieldProps<boolean> & { off: TextKey; on: TextKey }) {
  const { t } = useTranslator();
  return (
    <ToggleSwitch
      leftTitle={t(off)}
      rightTitle={t(on)}
      defaultActiveSide={value ? 'right' : 'left'}
      onSwitch={() => onChange(!value)}
    />
  );
}

/** The day as the phone's calendar has it. */
export const DayField = ({ value, onChange }: FilterFieldProps<string | null>) => (
  <DateInput
    mode="date"
    popup
    nullable
    defaultDate={readDate(value)}
    onDateChange={(date) => onChange(date && ISODateTimeToDate(getDateZonesISOString(date)))}
  />
);
