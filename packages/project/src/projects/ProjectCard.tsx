import { type ServerRecord, StatusCard, usePictureImage, useSelector } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import { CopyIcon } from '../shared/CopyIcon';
import { useShowsCompany } from './useShowsCompany';

type ProjectCardProps = {
  name?: string | null;
  code?: string | null;
  /** The client, with a picture. */
  customer?: ServerRecord | null;
  /** Names. */
  company?: string | null;
  assignedTo?: string | null;
  parentProject?: string | null;
  projectStatus?: ServerRecord | null;
  /** A press copies something in place of opening a screen. */
  isCopyCard?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const toText = (displayText: string | null | undefined, iconName?: string) => ({
  displayText,
  iconName,
  hideIfNull: true,
});

/** A project in a list, with its status at the edge. */
export function ProjectCard({
  name,
  code,
  customer,
  company,
  assignedTo,
  parentProject,
  projectStatus,
  isCopyCard = false,
  onPress,
  style,
}: ProjectCardProps) {
  const image = usePictureImage(customer?.picture);
  const statuses = useSelector((state) => state.project_project.projectStatusList);
  const showsCompany = useShowsCompany();

  return (
    <StatusCard
      status={{ record: projectStatus, among: statuses }}
      badges={isCopyCard ? [{ customComponent: <CopyIcon /> }] : []}
      showArrow={!isCopyCard}
      image={customer?.id == null ? undefined : image}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true },
          toText(code),
          toText(customer?.name, 'person-fill'),
        ],
      }}
      lowerTexts={{
        items: [
          { ...toText(company, 'building-fill'), hideIf: !showsCompany },
          toText(assignedTo, 'pin-angle-fill'),
          { ...toText(parentProject, 'diagram-3-fill'), numberOfLines: 2 },
        ],
      }}
    />
  );
}
