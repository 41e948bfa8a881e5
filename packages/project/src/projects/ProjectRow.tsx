import type { RecordCardProps } from '@yav/core';
import { memo } from 'react';
import { ProjectCard } from './ProjectCard';
import type { ProjectRecord } from './ProjectRecord';

type ProjectRowProps = RecordCardProps<ProjectRecord> & {
  isMine?: boolean;
  isCopyCard?: boolean;
};

const Row = ({ record: project, onOpen, isMine = false, isCopyCard }: ProjectRowProps) => (
  <ProjectCard
    name={project.name}
    code={project.code}
    customer={project.clientPartner}
    company={project.company?.name}
    assignedTo={isMine ? null : project.assignedTo?.fullName}
    parentProject={project.parentProject?.fullName}
    projectStatus={project.projectStatus}
    isCopyCard={isCopyCard}
    onPress={() => onOpen(project)}
  />
);

export const ProjectRow = memo(Row);
/** Whom it is assigned to goes without saying. */
export const MyProjectRow = memo((props: RecordCardProps<ProjectRecord>) => (
  <Row {...props} isMine />
));
export const CopiedProjectRow = memo((props: RecordCardProps<ProjectRecord>) => (
  <Row {...props} isCopyCard />
));
