/*
 * Shows a task's two descriptions one below the other, each as a caption with its HTML in a
 * read-only input. Both go through the same helper, which drops caption and text together when
 * there is nothing to show.
 */
import { checkNullString, type TextKey, useTranslator } from '@yav/core';
import { HtmlInput, Text } from '@yav/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { TaskRecord } from '../tasks/TaskRecord';

type DropdownTaskDescriptionProps = Pick<TaskRecord, 'description' | 'internalDescription'> & {
  style?: StyleProp<ViewStyle>;
};

/**
 * The hook runs before the empty check, so the order of hooks stays the same when a text appears
 * or goes.
 */
function Description({ title, html }: { title: TextKey; html?: string | null }) {
  const { t } = useTranslator();
  if (checkNullString(html)) return null;
  return (
    <>
      <Text writingType="important">{`${t(title)}:`}</Text>
      <HtmlInput readonly defaultInput={html ?? ''} />
    </>
  );
}

export const DropdownTaskDescription = ({
  description,
  internalDescription,
  style,
}: DropdownTaskDescriptionProps) => (
  <View style={style}>
    <Description title="Base_Description" html={description} />
    <Description title="Project_InternalDescription" html={internalDescription} />
  </View>
);
