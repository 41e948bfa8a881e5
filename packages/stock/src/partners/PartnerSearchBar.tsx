import {
  type RecordSearchBarProps,
  type ServerRecord,
  StoreSearchBar,
  useSelector,
} from '@yav/core';
import { displayPartner } from './displayPartner';
import { filterClients, filterSuppliers } from './partnerSlice';

type PartnerSearchBarProps = Omit<RecordSearchBarProps<ServerRecord>, 'scanKey' | 'isFocus'> & {
  /** Offers customers and prospects, else suppliers. */
  isClient?: boolean;
};

export function PartnerSearchBar({ isClient = true, ...props }: PartnerSearchBarProps) {
  const partners = useSelector((state) => state.stock_partner);

  return (
    <StoreSearchBar<ServerRecord>
      showTitle={false}
      {...props}
      objectList={isClient ? partners.clientList : partners.supplierList}
      loadingList={partners.loadingPartners}
      moreLoading={partners.moreLoading}
      isListEnd={partners.isListEnd}
      displayValue={displayPartner}
      sliceFunction={isClient ? filterClients : filterSuppliers}
    />
  );
}
