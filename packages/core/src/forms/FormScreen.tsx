import { HeaderContainer } from '@yav/ui';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useArrivalTime } from '../dates/useArrivalTime';
import { useRecordToEdit } from '../screens/useRecordToEdit';
import type { RecordPlace } from '../store/places';
import type { StoreState } from '../store/StoreState';
import { isFilledIn } from '../store/unsavedEntries';
import { useReadHold } from '../store/useReadHold';
import { useScreenKey } from '../store/useScreenKey';
import { useSelector } from '../store/useSelector';
import { WriteHold } from '../store/WriteHold';
import { FormView } from './FormView';
import type { RecordData } from './formRecordApi';
import { isSameRecord } from './isSameRecord';
import { type FormScreenAction, useScreenActions } from './useScreenActions';

type FormScreenProps<T> = Pick<ComponentProps<typeof FormView>, 'floatingTools'> & {
  formKey: string;
  /** What the form offers; a creation only for a new record, an update only for a stored one. */
  actions: FormScreenAction<T>[];
  /** Where the store keeps the record, and which one it is; without an id the form creates one. */
  place?: RecordPlace<T | null | undefined>;
  id?: number | null;
  /** The record itself, where the screen is opened with it. */
  record?: T | null;
  /** Differs from the record's absence for a copy that the server has already stored. */
  isCreation?: boolean;
  /** What the form edits of the record. */
  getValue?: (record: T, storeState: StoreState) => RecordData;
  /**
   * What a new record starts with. What comes late fills the fields that nobody has touched. `time` is
   * when the user came to the form or began it afresh, not a later return to what he has filled in.
   */
  getCreationValue?: (storeState: StoreState, opening: { time: Date }) => RecordData;
  /** A stored record is looked at first. */
  opensReadonly?: boolean;
  /** The band above the form. */
  header?: ReactNode;
};

type EditedRecord = { id?: number };

/**
 * A screen, or the content of a pop-up, that creates and changes records by a form. What is typed
 * stays until the server has it, whatever is read meanwhile.
 */
export function FormScreen<T extends EditedRecord>({ place, id, ...props }: FormScreenProps<T>) {
  return place && id != null ? (
    <StoredForm {...props} key={id} place={place} id={id} />
  ) : (
    <Form {...props} />
  );
}

type StoredFormProps<T> = FormScreenProps<T> & { place: RecordPlace<T | null | undefined> };

function StoredForm<T extends EditedRecord>({ place, id, ...props }: StoredFormProps<T>) {
  const { record, isReading, placeholder } = useRecordToEdit<T>(place, id);
  const isReadAwaited = useReadHold(isReading);
  if (!record) return placeholder;
  return (
    // A field may write by itself, as a stopwatch does: the form would send the version before.
    <WriteHold value={isReadAwaited}>
      <Form {...props} record={record} />
    </WriteHold>
  );
}

function Form<T extends EditedRecord>({
  actions,
  record,
  isCreation = record == null,
  getValue,
  getCreationValue,
  opensReadonly = false,
  header,
  ...view
}: Omit<FormScreenProps<T>, 'place' | 'id'>) {
  const screenKey = useScreenKey();
  // Whoever has begun to fill in the form has seen the day that it proposes.
  const { time, renewTime } = useArrivalTime(() => isFilledIn(screenKey));
  // A form reads its values anew with every new object.
  const value = useSelector<RecordData | null>(
    (state) => (record ? (getValue?.(record, state) ?? record) : null),
    isSameRecord,
  );
  const creationValue = useSelector<RecordData | null>(
    (state) => getCreationValue?.(state, { time }) ?? null,
    isSameRecord,
  );
  const form = (
    <FormView
      {...view}
      defaultValue={value}
      creationDefaultValue={creationValue}
      actions={useScreenActions(actions, isCreation)}
      defaultEditMode={isCreation || !opensReadonly}
      onFreshStart={renewTime}
    />
  );
  if (!header) return form;
  return (
    <View style={styles.screen}>
      <HeaderContainer expandableFilter={false} fixedItems={header} />
      {form}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
