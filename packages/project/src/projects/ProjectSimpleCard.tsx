import { StatusCard, useSelector } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ProjectRecord } from './ProjectRecord';

type ProjectSimpleCardProps = Pick<ProjectRecord, 'name' | 'code' | 'projectStatus'> & {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The project that something belongs to. */
export function ProjectSimpleCard({ name, code, projectStatus, ...card }: ProjectSimpleCardProps) {
  const statuses = useSelector((state) => state.project_project.projectStatusList);
  return (
    <StatusCard
      {...card}
      status={projectStatus && { record: projectStatus, among: statuses }}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true },
          { displayText: code, hideIfNull: true },
        ],
      }}
    />
  );
}
