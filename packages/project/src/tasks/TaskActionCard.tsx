import { useNavigation, useTranslator } from '@yav/core';
import { ActionCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { TaskCard } from './TaskCard';
import type { TaskRecord } from './TaskRecord';

type TaskActionCardProps = {
  task: TaskRecord;
  /** In place of the parent task, where tasks of all projects stand together. */
  displayParentProjet?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A task with a button that logs time on it. */
export function TaskActionCard({
  task,
  displayParentProjet = false,
  onPress,
  style,
}: TaskActionCardProps) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  return (
    <ActionCard
      style={style}
      translator={t}
      actionList={[
        {
          iconName: 'clock-history',
          helper: t('Project_LogTime'),
          onPress: () =>
            navigate('TaskDetailsScreen', { projecTaskId: task.id, isTimeViewActive: true }),
        },
      ]}
    >
      <TaskCard
        name={task.name}
        assignedTo={task.assignedTo?.fullName}
        taskDeadline={task.taskDeadline}
        parentTask={displayParentProjet ? task.project?.name : task.parentTask?.name}
        progress={task.progress}
        priority={task.priority}
        status={task.status}
        onPress={onPress}
      />
    </ActionCard>
  );
}
