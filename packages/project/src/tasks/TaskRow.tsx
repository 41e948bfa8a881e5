import type { RecordCardProps } from '@yav/core';
import { memo } from 'react';
import { TaskActionCard } from './TaskActionCard';
import type { TaskRecord } from './TaskRecord';

export const TaskRow = memo(({ record: task, owner, onOpen }: RecordCardProps<TaskRecord>) => (
  <TaskActionCard task={task} displayParentProjet={!owner} onPress={() => onOpen(task)} />
));
