import { ShownRecordsView, useRecordsOf } from '@yav/core';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { LinkedPartnerCard } from './LinkedPartnerCard';
import type { PartnerRecord } from './PartnerRecord';
import { partnerReducer } from './partnerSlice';

type DropdownContactPartnerViewProps = {
  idContact?: number | null;
  /** Another one (by identity) asks again: the contact as the store holds it. */
  occasion?: unknown;
};

/** The clients and prospects linked to a contact. */
export function DropdownContactPartnerView({
  idContact,
  occasion,
}: DropdownContactPartnerViewProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the occasion asks for the same again.
  const contact = useMemo(
    () => (idContact == null ? null : { id: idContact }),
    [idContact, occasion],
  );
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
