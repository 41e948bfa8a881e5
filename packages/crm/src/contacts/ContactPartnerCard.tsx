import { useStoredRecord } from '@yav/core';
import { StyleSheet, View } from 'react-native';
import { LinkedPartnerCard } from '../partners/LinkedPartnerCard';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { partnerReducer } from '../partners/partnerSlice';

/** The client or prospect of a contact. */
export function ContactPartnerCard({ contact }: { contact: PartnerRecord }) {
  const partnerId = contact.mainPartner?.id;
  const { record: partner, hasFailed } = useStoredRecord<PartnerRecord>(
    partnerReducer.places.partner,
    partnerId,
  );
  if (partnerId == null || (hasFailed && !partner)) return null;
  return <View style={styles.place}>{partner && <LinkedPartnerCard partner={partner} />}</View>;
}

// Kept free for the card: what stands below must not move away from under a finger.
const styles = StyleSheet.create({ place: { minHeight: 135 } });
