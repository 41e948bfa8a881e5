import { useNavigation } from '@yav/core';
import type { PartnerRecord } from './PartnerRecord';

type OpenedPartner = Pick<PartnerRecord, 'id' | 'isCustomer' | 'isProspect'>;

/** Opens a partner as the client that it is, or else as a prospect. */
export function useOpenPartner() {
  const { navigate } = useNavigation();
  return ({ id, isCustomer, isProspect }: OpenedPartner) => {
    if (isCustomer) navigate('ClientDetailsScreen', { idClient: id });
    else if (isProspect) navigate('ProspectDetailsScreen', { idProspect: id });
  };
}
