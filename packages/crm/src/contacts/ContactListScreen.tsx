import { type RecordCardProps, RecordListScreen, type RecordListTable } from '@yav/core';
import { memo } from 'react';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { PartnerRecordCard } from '../partners/PartnerRecordCard';
import { personList } from '../shared/personList';
import { contactReducer } from './contactSlice';

const CONTACTS: RecordListTable<PartnerRecord> = {
  ...personList,
  place: contactReducer.places.contactList,
  Card: memo(({ record: contact, onOpen }: RecordCardProps<PartnerRecord>) => (
    <PartnerRecordCard
      partner={contact}
      partnerCompany={contact.mainPartner?.fullName}
      onPress={() => onOpen(contact)}
    />
  )),
  screen: 'ContactDetailsScreen',
  param: 'idContact',
  placeholder: 'Crm_Contacts',
};

export const ContactListScreen = () => <RecordListScreen table={CONTACTS} />;
