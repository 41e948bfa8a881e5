import { useDispatch, useRecordHeader, useRefreshAction, useSelector } from '@yav/core';
import { useCallback } from 'react';
import { fetchInterventionById } from '../interventions/interventionSlice';
import { MODEL } from '../models/MODEL';

const DETAILS = 'intervention_intervention_details';
const ACTIVE = 'intervention_active_intervention';

/** The header tools of an intervention's details, and of the one that the user works on. */
export function useInterventionActions() {
  const dispatch = useDispatch();
  const { intervention, activeIntervention } = useSelector(
    (state) => state.intervention_intervention,
  );
  const interventionId = intervention?.id;
  const attachedFileScreenTitle = intervention?.sequence;
  const isActive = interventionId !== undefined && activeIntervention?.id === interventionId;
  const load = useCallback(
    () => dispatch(fetchInterventionById({ interventionId })),
    [dispatch, interventionId],
  );
  const inHeader = { key: 'refreshIntervention', order: 0, showInHeader: true };

  useRecordHeader(DETAILS, {
    model: MODEL.Intervention,
    modelId: interventionId,
    attachedFileScreenTitle,
  });
  useRefreshAction(DETAILS, 'Intervention_RefreshIntervention', load, inHeader);
  useRecordHeader(ACTIVE, {
    model: MODEL.Intervention,
    modelId: activeIntervention?.id,
    attachedFileScreenTitle,
  });
  useRefreshAction(ACTIVE, 'Intervention_RefreshIntervention', load, {
    ...inHeader,
    hideIf: !isActive,
  });
}
