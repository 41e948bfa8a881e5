import {
  RecordScreen,
  type ScreenProps,
  useStoredRecord,
  useTranslator,
  useWholeList,
} from '@yav/core';
import { NotesCard } from '@yav/ui';
import { OpportunityBottom } from './OpportunityBottom';
import { OpportunityDropdownInfo } from './OpportunityDropdownInfo';
import { OpportunityHeader } from './OpportunityHeader';
import { OpportunityPartnerCard } from './OpportunityPartnerCard';
import type { OpportunityRecord } from './OpportunityRecord';
import { OpportunityUpdateStatusPicker } from './OpportunityUpdateStatusPicker';
import { opportunityReducer } from './opportunitySlice';

export function OpportunityDetailsScreen({ route }: ScreenProps<'OpportunityDetailsScreen'>) {
  const { t } = useTranslator();
  const source = useStoredRecord<OpportunityRecord>(
    opportunityReducer.places.opportunity,
    route.params.opportunityId,
  );
  // The list has them; other modules open an opportunity without it.
  useWholeList(opportunityReducer.places.opportunityStatusList);

  return (
    <RecordScreen
      source={source}
      header={(opportunity) => <OpportunityHeader opportunity={opportunity} />}
      floatingItems={({ id }) => <OpportunityBottom opportunityId={id} />}
    >
      {(opportunity) => (
        <>
          <OpportunityPartnerCard opportunity={opportunity} />
          <OpportunityDropdownInfo opportunity={opportunity} />
          <NotesCard title={t('Base_Description')} data={opportunity.description} />
          <OpportunityUpdateStatusPicker opportunity={opportunity} />
        </>
      )}
    </RecordScreen>
  );
}
