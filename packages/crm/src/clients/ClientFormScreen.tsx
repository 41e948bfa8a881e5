import type { ScreenProps } from '@yav/core';
import { PartnerFormScreen } from '../partners/PartnerFormScreen';
import { clientReducer, updateClient } from './clientSlice';

export const ClientFormScreen = ({ route }: ScreenProps<'ClientFormScreen'>) => (
  <PartnerFormScreen
    formKey="crm_client"
    place={clientReducer.places.client}
    id={route.params.idClient}
    action={{
      key: 'update-client',
      write: updateClient,
      after: (navigation, { id }) => navigation.navigate('ClientDetailsScreen', { idClient: id }),
    }}
  />
);
