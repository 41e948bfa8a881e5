/*
 * Lets the user choose the tags of a task from those of the active company. The list is fetched
 * into the store, and each tag is turned into an item with title, colour and key. The picker keeps
 * its own choice, so the component compares incoming values with the last one it knows and
 * remounts the picker when they differ.
 */
import { type ServerRecord, useDispatch, useSelector, useTranslator } from '@yav/core';
import { MultiValuePicker, type MultiValuePickerItem, useThemeColor } from '@yav/ui';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { getTagColor } from '../tasks/getTagColor';
import { getTag } from '../tasks/taskSlice';

type TaskTagMultiValuePickerProps = {
  defaultValue?: ServerRecord[] | null;
  onChange?: (tags: ServerRecord[]) => void;
  title?: string;
  readonly?: boolean;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * An item is still the whole record with display fields added, so the chosen items can be given to
 * onChange as they are.
 */
type TagItem = ServerRecord & MultiValuePickerItem;

export function TaskTagMultiValuePicker({
  defaultValue,
  onChange,
  title,
  ...field
}: TaskTagMultiValuePickerProps) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const colors = useThemeColor();
  const tags = useSelector((state) => state.project_projectTask.tagList);
  const activeCompany = useSelector(({ user }) => user.user.activeCompany);
  const companyId = activeCompany?.id;
  useEffect(() => {
    // Depends on the company's id and not on its object, so a new object for the same company
    // doesn't fetch the tags again.
    dispatch(getTag({ activeCompany: companyId == null ? null : { id: companyId } }));
  }, [dispatch, companyId]);

  // The kit's picker keeps its choice: one that comes from outside makes it start anew.
  const [own, setOwn] = useState({ value: defaultValue, key: 0 });
  // Set while rendering, so React starts over before the old choice is shown. The comparison is by
  // identity: a new array raises the key, say from 0 to 1, even if it holds the same tags.
  if (own.value !== defaultValue) setOwn({ value: defaultValue, key: own.key + 1 });
  const handleChange = (chosen: TagItem[]) => {
    // Remembers the choice under the same key before the form hears of it. When this very array
    // comes back as defaultValue nothing differs, and the picker stays mounted. A copy would count
    // as a change from outside.
    setOwn({ value: chosen, key: own.key });
    onChange?.(chosen);
  };

  const toItem = (tag: ServerRecord): TagItem => ({
    ...tag,
    title: tag.name,
    color: getTagColor(colors, tag.colorSelect) ?? colors.primaryColor,
    key: tag.id,
  });
  return (
    <MultiValuePicker<TagItem>
      {...field}
      key={own.key}
      title={title ?? t('Project_Tags')}
      defaultItems={defaultValue?.map(toItem)}
      listItems={tags?.map(toItem)}
      onValueChange={handleChange}
      translator={t}
    />
  );
}
