import { RecordScreen, type ScreenProps, useStoredRecord, useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { ClientBottom } from './ClientBottom';
import { ClientDropdownCards } from './ClientDropdownCards';
import { ClientHeader } from './ClientHeader';
import { clientReducer } from './clientSlice';

export function ClientDetailsScreen({ route }: ScreenProps<'ClientDetailsScreen'>) {
  const { t } = useTranslator();
  const source = useStoredRecord<PartnerRecord>(clientReducer.places.client, route.params.idClient);
  return (
    <RecordScreen
      source={source}
      header={(client) => <ClientHeader client={client} />}
      floatingItems={({ id }) => <ClientBottom idClient={id} />}
    >
      {(client) => (
        <>
          <NotesCard title={t('Crm_Notes')} data={client.description} />
          <ClientDropdownCards client={client} />
        </>
      )}
    </RecordScreen>
  );
}
