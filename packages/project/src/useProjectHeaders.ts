import { useDispatch, useRecordHeader, useRefreshAction, useSelector } from '@yav/core';
import { useCallback } from 'react';
import { MODEL } from './models/MODEL';
import { fetchProjectById } from './projects/projectSlice';

const REFRESH = { key: 'refreshProject', order: 0, showInHeader: true };

/** The header's tools of the record screens; runs logged out, too. */
export function useProjectHeaders() {
  const dispatch = useDispatch();
  const project = useSelector((state) => state.project_project.project);
  const taskId = useSelector((state) => state.project_projectTask.projectTask?.id);
  const projectId = project?.id;
  const code = project?.code ?? undefined;

  useRecordHeader('project_project_details', {
    model: MODEL.Project,
    modelId: projectId,
    headerTitle: code,
    attachedFileScreenTitle: code,
  });
  const refresh = useCallback(
    () => dispatch(fetchProjectById({ projectId })),
    [dispatch, projectId],
  );
  useRefreshAction('project_project_details', 'Project_RefreshProject', refresh, REFRESH);
  useRecordHeader('project_projectTask_details', { model: MODEL.ProjectTask, modelId: taskId });
}
