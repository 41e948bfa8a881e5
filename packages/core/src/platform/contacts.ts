import { Contact, requestPermissionsAsync } from 'expo-contacts';

type PostalAddress = {
  label: string;
  formattedAddress: string;
  street: string;
  pobox: string;
  neighborhood: string;
  city: string;
  region: string;
  state: string;
  postCode: string;
  country: string;
};

export type SystemContact = {
  displayName?: string;
  givenName?: string;
  familyName?: string;
  company?: string;
  note?: string;
  phoneNumbers?: { label: string; number: string }[];
  emailAddresses?: { label: string; email: string }[];
  postalAddresses?: PostalAddress[];
};

/** True when the user lets the app read and write contacts. */
export async function requestContactsAccess(): Promise<boolean> {
  return (await requestPermissionsAsync()).granted;
}

/** Opens the phone's form for a new contact; false when the user left it without saving. */
export async function openContactForm(contact: SystemContact): Promise<boolean> {
  const countBefore = await Contact.getCount();
  // Android's form shows the contact once it is saved, and can't tell of it when that is left.
  return (await presentForm(contact)) || (await Contact.getCount()) > countBefore;
}

function presentForm(contact: SystemContact): Promise<boolean> {
  const { phoneNumbers, emailAddresses, postalAddresses } = contact;
  return Contact.presentCreateForm({
    givenName: contact.givenName,
    familyName: contact.familyName,
    company: contact.company,
    note: contact.note,
    phones: phoneNumbers,
    emails: emailAddresses?.map(({ label, email }) => ({ label, address: email })),
    addresses: postalAddresses?.map(({ label, street, city, postCode, country }) => ({
      label,
      street,
      city,
      postcode: postCode,
      country,
    })),
  });
}
