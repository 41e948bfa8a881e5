import {
  getSlice,
  type RecordPlace,
  type TextKey,
  useDispatch,
  useSelector,
  useTranslator,
} from '@yav/core';
import { Picker } from '@yav/ui';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type DraftRow<T> = {
  /** All drafts of a user, read by his `userId`. */
  place: RecordPlace<T[]>;
  /** Unless the caller gives another. */
  title: TextKey;
  useDisplay: () => (draft: T) => string;
  /** Nothing stands there for a user without drafts. */
  isHiddenWithoutDrafts?: boolean;
};

type DraftPickerProps<T> = {
  title?: TextKey;
  defaultValue?: { id: number } | null;
  onChange?: (draft: T) => void;
  readonly?: boolean;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
};

const ignore = () => {};

function DraftPicker<T extends { id: number }>({
  row: { place, title: usualTitle, useDisplay, isHiddenWithoutDrafts },
  title = usualTitle,
  onChange = ignore,
  ...picker
}: DraftPickerProps<T> & { row: DraftRow<T> }) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const userId = useSelector(({ auth }) => auth.userId);
  const drafts: T[] = useSelector((state) => getSlice(state, place.storeKey)[place.record]);
  const displayValue = useDisplay();
  useEffect(() => {
    dispatch(place.fetchRecord({ userId }));
  }, [dispatch, place, userId]);
  if (isHiddenWithoutDrafts && !drafts?.length) return null;

  return (
    <Picker<T, T>
      {...picker}
      title={t(title)}
      listItems={drafts}
      displayValue={displayValue}
      valueField="id"
      isValueItem
      emptyValue={false}
      onValueChange={onChange}
      isScrollViewContainer
      translator={t}
    />
  );
}

/** A field that picks one of the user's own drafts, as a row. */
export const createDraftPicker =
  <T extends { id: number }>(row: DraftRow<T>) =>
  (props: DraftPickerProps<T>) => <DraftPicker row={row} {...props} />;
