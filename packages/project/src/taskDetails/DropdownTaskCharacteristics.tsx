/*
 * Lists what characterises a task as labelled rows, with its tags as coloured labels below.
 * Category and section are shown by name, the target version by title, and the three dates go
 * through the same day format. Missing relations are passed on as undefined, so the row and tag
 * components deal with absent values.
 */
import { LabelledValues, useDateFormat, useTranslator } from '@yav/core';
import { TagList, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getTagColor } from '../tasks/getTagColor';
import type { TaskRecord } from '../tasks/TaskRecord';

/**
 * Picked from TaskRecord so that a whole task can be spread into the component and a changed field
 * type shows up here.
 */
type DropdownTaskCharacteristicsProps = Pick<
  TaskRecord,
  | 'projectTaskCategory'
  | 'projectTaskSection'
  | 'targetVersion'
  | 'taskDate'
  | 'taskEndDate'
  | 'taskDeadline'
  | 'tagSet'
> & { style?: StyleProp<ViewStyle> };

export function DropdownTaskCharacteristics({
  projectTaskCategory,
  projectTaskSection,
  targetVersion,
  taskDate,
  taskEndDate,
  taskDeadline,
  tagSet,
  style,
}: DropdownTaskCharacteristicsProps) {
  const { t } = useTranslator();
  // getTagColor needs the theme to turn a tag's colorSelect into a colour, so the tags are mapped
  // during rendering and not once for the module.
  const colors = useThemeColor();
  const formatDay = useDateFormat();
  return (
    <View style={[styles.content, style]}>
      <LabelledValues
        hasColons
        rows={[
          ['Project_Category', projectTaskCategory?.name],
          ['Project_Section', projectTaskSection?.name],
          ['Project_TargetVersion', targetVersion?.title],
          ['Project_StartDate', formatDay(taskDate)],
          ['Project_DueDate', formatDay(taskEndDate)],
          ['Project_Deadline', formatDay(taskDeadline)],
        ]}
      />
      <TagList
        title={t('Project_Tags')}
        tags={tagSet?.map(({ name, colorSelect }) => ({
          title: name,
          color: getTagColor(colors, colorSelect),
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 8 } });
