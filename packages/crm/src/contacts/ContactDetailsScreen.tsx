import { RecordScreen, type ScreenProps, useStoredRecord, useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { ContactBottom } from './ContactBottom';
import { ContactDropdownCards } from './ContactDropdownCards';
import { ContactHeader } from './ContactHeader';
import { ContactPartnerCard } from './ContactPartnerCard';
import { contactReducer } from './contactSlice';

export function ContactDetailsScreen({ route }: ScreenProps<'ContactDetailsScreen'>) {
  const { t } = useTranslator();
  const source = useStoredRecord<PartnerRecord>(
    contactReducer.places.contact,
    route.params.idContact,
  );
  return (
    <RecordScreen
      source={source}
      header={(contact) => <ContactHeader contact={contact} />}
      floatingItems={({ id }) => <ContactBottom idContact={id} />}
    >
      {(contact) => (
        <>
          <ContactPartnerCard contact={contact} />
          <NotesCard title={t('Crm_Notes')} data={contact.description} />
          <ContactDropdownCards contact={contact} />
        </>
      )}
    </RecordScreen>
  );
}
