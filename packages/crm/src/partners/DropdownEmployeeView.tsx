import { useNavigation, useTranslator } from '@yav/core';
import { Text } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { LiteContactCard } from './LiteContactCard';
import type { PartnerRecord } from './PartnerRecord';

/** The contacts of a client or prospect. */
export function DropdownEmployeeView({ contactList }: { contactList?: PartnerRecord[] | null }) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  if (!contactList?.length) return <Text>{t('Crm_NoContactAssociated')}</Text>;
  return contactList.map((contact) => (
    <LiteContactCard
      key={contact.id}
      contactFullname={contact.simpleFullName}
      fixedPhoneNumber={contact.fixedPhone}
      email={contact.emailAddress?.address}
      style={styles.card}
      onPress={() => navigate('ContactDetailsScreen', { idContact: contact.id })}
    />
  ));
}

const styles = StyleSheet.create({ card: { marginHorizontal: 0 } });
