import { type ServerRecord, usePermitted, useSelector, useTranslator } from '@yav/core';
import { Picker } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { MODEL } from '../models/MODEL';
import { usePressedValue } from '../shared/usePressedValue';
import type { OpportunityRecord } from './OpportunityRecord';
import { updateOpportunityStatus } from './opportunitySlice';

/** Moves the opportunity on. */
export function OpportunityUpdateStatusPicker({ opportunity }: { opportunity: OpportunityRecord }) {
  const { t } = useTranslator();
  const { readonly } = usePermitted({ modelName: MODEL.Opportunity });
  const statuses = useSelector((state) => state.opportunity.opportunityStatusList);
  const { id, version, opportunityStatus } = opportunity;
  const { shown, press, misses, isHeldBack } = usePressedValue(
    opportunityStatus?.id ?? null,
    (opportunityStatusId) =>
      updateOpportunityStatus({ opportunityId: id, version, opportunityStatusId }),
  );
  if (readonly) return null;

  return (
    <Picker<ServerRecord, number | null>
      key={misses}
      title={t('Crm_Opportunity_Status')}
      listItems={statuses}
      defaultValue={shown}
      onValueChange={press}
      labelField="name"
      valueField="id"
      emptyValue={false}
      style={isHeldBack && styles.heldBack}
      isScrollViewContainer
      translator={t}
    />
  );
}

const styles = StyleSheet.create({ heldBack: { opacity: 0.5 } });
