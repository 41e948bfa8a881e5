import {
  RecordScreen,
  type ScreenProps,
  useStoredRecord,
  useTranslator,
  useWholeList,
} from '@yav/core';
import { NotesCard } from '@yav/ui';
import { LeadBottom } from './LeadBottom';
import { LeadDropdownCards } from './LeadDropdownCards';
import { LeadHeader } from './LeadHeader';
import type { LeadRecord } from './LeadRecord';
import { leadReducer } from './leadSlice';

export function LeadDetailsScreen({ route }: ScreenProps<'LeadDetailsScreen'>) {
  const { t } = useTranslator();
  const source = useStoredRecord<LeadRecord>(leadReducer.places.lead, route.params.idLead);
  // The list has them; an event opens its lead without it.
  useWholeList(leadReducer.places.leadStatusList);

  return (
    <RecordScreen
      source={source}
      header={(lead) => <LeadHeader lead={lead} />}
      floatingItems={({ id }) => <LeadBottom idLead={id} />}
    >
      {(lead) => (
        <>
          <NotesCard title={t('Crm_Description')} data={lead.description} />
          <LeadDropdownCards lead={lead} />
        </>
      )}
    </RecordScreen>
  );
}
