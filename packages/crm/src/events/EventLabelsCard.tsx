import { checkNullString, LabelledValues } from '@yav/core';
import { LabelText } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { EventRecord } from './EventRecord';

/** A user of the calendar bears his address behind his name: "Ann [ann@…]". */
const getPlainName = (name?: string | null) => name?.split(' [')[0];

export const EventLabelsCard = ({ event }: { event: EventRecord }) => (
  <View style={styles.labels}>
    {!checkNullString(event.location) && <LabelText iconName="geo-fill" title={event.location} />}
    <LabelledValues
      rows={[
        ['Crm_AssignedTo', event.user?.fullName],
        ['Crm_Organisator', getPlainName(event.organizer?.name)],
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  labels: { width: '90%', alignSelf: 'center', gap: 4, marginVertical: 8 },
});
