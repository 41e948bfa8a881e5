import type { ScreenProps } from '@yav/core';
import { PartnerFormScreen } from '../partners/PartnerFormScreen';
import { prospectReducer, updateProspect } from './prospectSlice';

export const ProspectFormScreen = ({ route }: ScreenProps<'ProspectFormScreen'>) => (
  <PartnerFormScreen
    formKey="crm_prospect"
    place={prospectReducer.places.prospect}
    id={route.params.idProspect}
    action={{
      key: 'update-prospect',
      write: updateProspect,
      after: (navigation, { id }) =>
        navigation.navigate('ProspectDetailsScreen', { idProspect: id }),
    }}
  />
);
