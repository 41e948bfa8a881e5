import { StatusCard, useSelector } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ProjectRecord } from './ProjectRecord';

type ProjectSimpleCardProps = Pick<ProjectRecord, 'name' | 'code' | 'projectStatus'> & {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The project that something belongs to. */
export const ProjectSimpleCard = ({
  name,
  code,
  projectStatus,
  ...card
}: ProjectSimpleCardProps) => (
  <StatusCard
    {...card}
    status={{
      record: projectStatus,
      among: useSelector((state) => state.project_project.projectStatusList),
    }}
    upperTexts={{
      items: [
        { displayText: name, isTitle: true },
        { displayText: code, hideIfNull: true },
      ],
    }}
  />
);
