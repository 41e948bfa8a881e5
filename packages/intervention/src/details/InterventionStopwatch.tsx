import { calculateDiff, ServerStopwatch, usePermitted, useTranslator, useTypes } from '@yav/core';
import { useCallback } from 'react';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { InterventionType } from '../interventions/InterventionType';
import { updateInterventionStatus } from '../interventions/interventionSlice';
import { MODEL } from '../models/MODEL';

/** Starts, suspends and finishes an intervention, and shows the time spent on it. */
export function InterventionStopwatch({ intervention }: { intervention: InterventionRecord }) {
  const { t } = useTranslator();
  const { readonly } = usePermitted({ modelName: MODEL.Intervention });
  const { Started, Suspended, Finished } = useTypes().Intervention.statusSelect;
  const { id, version, statusSelect } = intervention;

  const getTime = useCallback(() => {
    const isRunning = intervention.statusSelect === Started && intervention.lastStartDateTime;
    return (
      (intervention.totalDuration ?? 0) * 1000 +
      (isRunning ? calculateDiff(intervention.lastStartDateTime) : 0)
    );
  }, [intervention, Started]);

  return (
    <ServerStopwatch
      status={InterventionType.getStopwatchStatus(statusSelect)}
      getTime={getTime}
      targets={{ play: Started, pause: Suspended, stop: Finished }}
      write={(targetStatus: number) =>
        updateInterventionStatus({ interventionId: id, version, targetStatus })
      }
      timerFormat={t('Intervention_TimerFormat')}
      useObjectStatus
      disable={readonly}
      isBig
      disableStop={statusSelect !== Started}
    />
  );
}
