/*
 * Turns partner records into phone contacts and registers the header tools for the three kinds of
 * person. All three share the Partner model but live in slices of their own; clients and prospects
 * use the company form, contacts the personal one.
 */
import { type ContactData, useSelector } from '@yav/core';
import { MODEL } from './models/MODEL';
import type { PartnerRecord } from './partners/PartnerRecord';
import { usePersonHeader } from './shared/usePersonHeader';

/**
 * The simpleFullName goes into firstName as a whole, with no lastName. The street is addressL4, or
 * the full address where that is null or undefined.
 */
const getCompanyContact = (partner: PartnerRecord): ContactData => {
  const { mainAddress } = partner;
  return {
    firstName: partner.simpleFullName,
    mobilePhone: partner.mobilePhone,
    fixedPhone: partner.fixedPhone,
    email: partner.emailAddress?.address,
    address: {
      street: mainAddress?.addressL4 ?? mainAddress?.fullName,
      country: mainAddress?.addressL7Country?.name,
      city: mainAddress?.city?.name,
      postCode: mainAddress?.zip,
    },
    notes: partner.description,
  };
};

/**
 * The spread has to come first: firstName then replaces the full name that getCompanyContact put
 * there.
 */
const getPersonContact = (contact: PartnerRecord): ContactData => ({
  ...getCompanyContact(contact),
  firstName: contact.firstName,
  lastName: contact.name,
  company: contact.mainPartner?.fullName,
});

/** The header tools of prospects, clients and contacts. */
export function usePartnerHeaders() {
  usePersonHeader({
    kind: 'client',
    model: MODEL.Partner,
    person: useSelector((state) => state.client.client),
    getContact: getCompanyContact,
  });
  usePersonHeader({
    kind: 'contact',
    model: MODEL.Partner,
    person: useSelector((state) => state.contact.contact),
    getContact: getPersonContact,
  });
  usePersonHeader({
    kind: 'prospect',
    model: MODEL.Partner,
    person: useSelector((state) => state.prospect.prospect),
    getContact: getCompanyContact,
  });
}
