import { RecordSummary, useSelector } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { EditableScore } from '../shared/EditableScore';
import type { OpportunityRecord } from './OpportunityRecord';
import { updateOpportunityScore } from './opportunitySlice';

export function OpportunityHeader({ opportunity }: { opportunity: OpportunityRecord }) {
  const { id, name, opportunitySeq, opportunityRating, opportunityStatus } = opportunity;
  const statuses = useSelector((state) => state.opportunity.opportunityStatusList);
  return (
    <RecordSummary
      title={name}
      texts={[opportunitySeq]}
      badges={[{ record: opportunityStatus, among: statuses }]}
    >
      <EditableScore
        model={MODEL.Opportunity}
        record={opportunity}
        score={opportunityRating}
        write={(newScore, opportunityVersion) =>
          updateOpportunityScore({ opportunityId: id, opportunityVersion, newScore })
        }
      />
    </RecordSummary>
  );
}
