import { RecordList, type RecordListTable, type TextKey, useTranslator } from '@yav/core';
import { useMemo } from 'react';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { CopiedProjectRow } from '../projects/ProjectRow';
import { projectReducer } from '../projects/projectSlice';
import { copyName } from '../shared/copyName';
import { GroupCaption } from '../shared/GroupCaption';
import { GroupRule } from '../shared/GroupRule';
import { ProjectHeader } from './ProjectHeader';

type Relative = ProjectRecord & { isParent?: boolean };

function Caption({ title }: { title: string }) {
  const { t } = useTranslator();
  return title ? <GroupCaption title={t(title as TextKey)} /> : null;
}

/** The parent comes first, with the open project's children below it. */
const useRelatives = (children: Relative[], { parentProject }: ProjectRecord) =>
  useMemo(
    () => (parentProject ? [{ ...parentProject, isParent: true }, ...children] : children),
    [children, parentProject],
  );

const COPYING = { openRecord: copyName };

const RELATIVES: RecordListTable<Relative, ProjectRecord> = {
  place: projectReducer.places.subProjectList,
  Card: CopiedProjectRow,
  useRows: useRelatives,
  useOpening: () => COPYING,
  groups: {
    getTitle: ({ isParent }): TextKey =>
      isParent ? 'Project_ParentProject' : 'Project_ChildProjects',
    Header: Caption,
    Footer: GroupRule,
  },
  empty: 'Project_NoLinkedProjects',
};

/** The place of a project in the tree of projects. */
export const SubProjectView = ({ project }: { project: ProjectRecord }) => (
  <RecordList table={RELATIVES} owner={project} header={<ProjectHeader project={project} />} />
);
