import { DateDisplay, type ServerRecord, StatusCard, useSelector } from '@yav/core';
import { ProgressBar } from '@yav/ui';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CopyIcon } from '../shared/CopyIcon';
import type { TaskRecord } from './TaskRecord';

type TaskCardProps = Pick<TaskRecord, 'name' | 'taskDeadline' | 'progress'> & {
  /** Names. */
  assignedTo?: string | null;
  parentTask?: string | null;
  priority?: ServerRecord | null;
  status?: ServerRecord | null;
  /** A press copies something in place of opening a screen. */
  isCopyCard?: boolean;
  showArrow?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A task in a list, with its status at the edge. */
export function TaskCard({
  name,
  assignedTo,
  taskDeadline,
  parentTask,
  progress,
  priority,
  status,
  isCopyCard = false,
  showArrow = true,
  onPress,
  style,
}: TaskCardProps) {
  const { projectTaskStatusList, projectPriorityList } = useSelector(
    (state) => state.project_projectTask,
  );
  return (
    <StatusCard
      status={{ record: status, among: projectTaskStatusList }}
      showArrow={showArrow && !isCopyCard}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          // The badges leave it little width.
          { displayText: name, isTitle: true, numberOfLines: 4 },
          {
            displayText: assignedTo,
            iconName: 'pin-angle-fill',
            numberOfLines: 2,
            hideIfNull: true,
          },
          {
            displayText: parentTask,
            iconName: 'diagram-3-fill',
            numberOfLines: 2,
            hideIfNull: true,
          },
        ],
      }}
      badges={[
        { customComponent: <DateDisplay date={taskDeadline} size={16} /> },
        {
          customComponent: (
            <View style={styles.progress}>
              {/* At rest: a moving one in each row would keep the phone busy. */}
              <ProgressBar
                value={progress ?? 0}
                height={15}
                stripe={false}
                styleTxt={styles.noText}
              />
            </View>
          ),
        },
        { record: priority, among: projectPriorityList },
        ...(isCopyCard ? [{ customComponent: <CopyIcon /> }] : []),
      ]}
    />
  );
}

const styles = StyleSheet.create({ progress: { width: 87 }, noText: { display: 'none' } });
