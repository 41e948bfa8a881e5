import { formatDate, LabelledValues, useTranslator } from '@yav/core';
import { TagList, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getTagColor } from '../tasks/getTagColor';
import type { TaskRecord } from '../tasks/TaskRecord';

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
  const colors = useThemeColor();
  const format = (date?: string | null) => date && formatDate(date, t('Base_DateFormat'));
  return (
    <View style={[styles.content, style]}>
      <LabelledValues
        rows={[
          ['Project_Category', projectTaskCategory?.name],
          ['Project_Section', projectTaskSection?.name],
          ['Project_TargetVersion', targetVersion?.title],
          ['Project_StartDate', format(taskDate)],
          ['Project_DueDate', format(taskEndDate)],
          ['Project_Deadline', format(taskDeadline)],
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
