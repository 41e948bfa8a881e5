/*
 * Lists the tasks linked to a task, grouped by the type of link. The records in the list are
 * links, so the row takes the related task out of each to fill its card. A press hands the link
 * back to the list, which passes it to openRecord, and that copies the related task's name in
 * place of opening it.
 */
import { type RecordCardProps, RecordList, type RecordListTable } from '@yav/core';
import { memo } from 'react';
import { copyName } from '../shared/copyName';
import { GroupCaption } from '../shared/GroupCaption';
import { GroupRule } from '../shared/GroupRule';
import { TaskCard } from '../tasks/TaskCard';
import type { TaskRecord } from '../tasks/TaskRecord';
import { projectTaskReducer, type TaskLink } from '../tasks/taskSlice';
import { TaskDetailsHeader } from './TaskDetailsHeader';

/**
 * The related task may be missing, hence the optional access throughout. onOpen still gets the
 * link, because COPYING expects a link and not a task.
 */
const LinkedTaskRow = memo(({ record: link, onOpen }: RecordCardProps<TaskLink>) => {
  const task = link.relatedTask;
  return (
    <TaskCard
      name={task?.name}
      assignedTo={task?.assignedTo?.fullName}
      taskDeadline={task?.taskDeadline}
      parentTask={task?.parentTask?.name}
      progress={task?.progress}
      priority={task?.priority}
      status={task?.status}
      isCopyCard
      onPress={() => onOpen(link)}
    />
  );
});

/**
 * Kept outside the hook so that it returns the same object on each render; a new one each time
 * could undo the memo of the rows.
 */
const COPYING = { openRecord: ({ relatedTask }: TaskLink) => copyName(relatedTask) };

const LINKS: RecordListTable<TaskLink> = {
  place: projectTaskReducer.places.taskLinkList,
  Card: LinkedTaskRow,
  useOpening: () => COPYING,
  groups: {
    // The group's title comes from the link's type, not from the related task.
    getTitle: ({ projectTaskLinkType }) => projectTaskLinkType?.name ?? '',
    Header: GroupCaption,
    Footer: GroupRule,
  },
};

/** The tasks that have to do with this one, by what they have to do with it. */
export const TaskLinkView = ({ task }: { task: TaskRecord }) => (
  <RecordList table={LINKS} owner={task} header={<TaskDetailsHeader task={task} />} />
);
