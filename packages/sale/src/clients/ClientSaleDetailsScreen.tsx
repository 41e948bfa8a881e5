import {
  joinRecords,
  type RecordPlace,
  RecordScreen,
  type ScreenProps,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { ClientDropdownCards, getClientbyId, type PartnerRecord } from '@yav/crm';
import { NotesCard } from '@yav/ui';
import type { CustomerRecord } from '../customers/CustomerRecord';
import { customerReducer } from '../customers/customerSlice';
import { ClientHeader } from './ClientHeader';
import { DropDownSaleOrderView } from './DropDownSaleOrderView';

/** Where the CRM keeps what it knows of the same partner. */
const CRM_CLIENT: RecordPlace<PartnerRecord> = {
  storeKey: 'client',
  record: 'client',
  loading: 'loadingClient',
  fetchRecord: getClientbyId,
  idName: getClientbyId.idName,
};

export function ClientSaleDetailsScreen({ route }: ScreenProps<'ClientSaleDetailsScreen'>) {
  const { t } = useTranslator();
  const { customerId } = route.params;
  const source = joinRecords(
    useStoredRecord<CustomerRecord>(customerReducer.places.customer, customerId),
    useStoredRecord<PartnerRecord>(CRM_CLIENT, customerId),
  );
  return (
    <RecordScreen
      source={source}
      header={([customer, client]) => <ClientHeader customer={customer} client={client} />}
    >
      {([customer, client]) => (
        <>
          <NotesCard title={t('Crm_Notes')} data={customer.description} />
          <ClientDropdownCards
            client={client}
            additionalDropdowns={[
              {
                title: 'Sale_LinkedQuotationsAndOrders',
                childrenComp: <DropDownSaleOrderView customer={customer} />,
              },
            ]}
          />
        </>
      )}
    </RecordScreen>
  );
}
