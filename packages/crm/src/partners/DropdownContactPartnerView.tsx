import { ShownRecordsView, useRecordsOf } from '@yav/core';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { LinkedPartnerCard } from './LinkedPartnerCard';
import type { PartnerRecord } from './PartnerRecord';
import { partnerReducer } from './partnerSlice';

/** The clients and prospects linked to a contact. */
export function DropdownContactPartnerView({ idContact }: { idContact?: number | null }) {
  const contact = useMemo(() => (idContact == null ? null : { id: idContact }), [idContact]);
  const linked = useRecordsOf<PartnerRecord>(
    partnerReducer.places.linkedPartnersOfContact,
    contact,
  );
  return (
    <ShownRecordsView source={linked}>
      {(partners) =>
        partners.map((partner) => (
          <LinkedPartnerCard key={partner.id} partner={partner} style={styles.card} />
        ))
      }
    </ShownRecordsView>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 0 } });
