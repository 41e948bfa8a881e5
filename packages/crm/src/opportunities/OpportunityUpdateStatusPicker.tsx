import {
  type ServerRecord,
  usePermitted,
  usePressedValue,
  useSelector,
  useTranslator,
  writeInTurn,
} from '@yav/core';
import { Picker } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import type { OpportunityRecord } from './OpportunityRecord';
import { updateOpportunityStatus } from './opportunitySlice';

/** Moves the opportunity on. */
export function OpportunityUpdateStatusPicker({ opportunity }: { opportunity: OpportunityRecord }) {
  const { t } = useTranslator();
  const { readonly } = usePermitted({ modelName: MODEL.Opportunity });
  const statuses = useSelector((state) => state.opportunity.opportunityStatusList);
  const { id, opportunityStatus } = opportunity;
  const { shown, press } = usePressedValue(opportunityStatus?.id ?? null, (opportunityStatusId) =>
    writeInTurn(MODEL.Opportunity, opportunity, ({ version }) =>
      updateOpportunityStatus({ opportunityId: id, version, opportunityStatusId }),
    ),
  );
  if (readonly) return null;

  return (
    <Picker<ServerRecord, number | null>
      title={t('Crm_Opportunity_Status')}
      listItems={statuses}
      defaultValue={shown}
      onValueChange={press}
      labelField="name"
      valueField="id"
      emptyValue={false}
      isScrollViewContainer
      translator={t}
    />
  );
}
