import { useStoredRecord } from '@yav/core';
import { StyleSheet, View } from 'react-native';
import { LinkedPartnerCard } from './LinkedPartnerCard';
import type { PartnerRecord } from './PartnerRecord';
import { partnerReducer } from './partnerSlice';

/** The client or prospect of another record, which knows its id only. */
export function StoredPartnerCard({ partnerId }: { partnerId?: number | null }) {
  const { record: partner, hasFailed } = useStoredRecord<PartnerRecord>(
    partnerReducer.places.partner,
    partnerId,
  );
  if (partnerId == null || (hasFailed && !partner)) return null;
  return <View style={styles.place}>{partner && <LinkedPartnerCard partner={partner} />}</View>;
}

// Kept free for the card: what stands below must not move away from under a finger.
const styles = StyleSheet.create({ place: { minHeight: 135 } });
