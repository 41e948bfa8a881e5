/*
 * Turns the app's contact data into the record that the phone's contact form takes. Names, phone
 * numbers, mail and address are renamed or wrapped in labelled lists, and whatever is null or
 * undefined is left out at the end by `withoutMissing`. An empty string counts as present and is
 * kept.
 */
import { Platform } from 'react-native';
import type { SystemContact } from '../platform/contacts';

type ContactAddress = { street?: string; postCode?: string; city?: string; country?: string };

/**
 * Reaches only the first level of fields, so the address inside `ContactData` is wrapped once
 * more.
 */
type Optional<T> = { [Field in keyof T]?: T[Field] | null };

export type ContactData = Optional<{
  firstName: string;
  lastName: string;
  company: string;
  notes: string;
  mobilePhone: string;
  fixedPhone: string;
  email: string;
  address: Optional<ContactAddress>;
}>;

function parseAddress(address: Optional<ContactAddress>) {
  const street = address.street ?? '';
  const postCode = address.postCode ?? '';
  const city = address.city ?? '';
  const country = address.country ?? '';
  // The text is joined from all four parts, also the empty ones, so an address without any of them
  // gives three spaces.
  return {
    label: 'main address',
    formattedAddress: [street, postCode, city, country].join(' '),
    street,
    pobox: '',
    neighborhood: '',
    city,
    region: '',
    state: '',
    postCode,
    country,
  };
}

/**
 * Removes the keys themselves instead of leaving them undefined, and looks only at the top level.
 * The cast hides this from the type: a required field of `T` could be gone as well.
 */
function withoutMissing<T extends object>(record: T): T {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value != null)) as T;
}

/** The contact as the phone's own form takes it. */
export function parseContactData(data?: ContactData | null): SystemContact {
  // Without this return an empty contact would still get an empty `displayName` on Android, since
  // an empty string isn't filtered out.
  if (!data || Object.keys(data).length === 0) return {};

  const { firstName, lastName, mobilePhone, fixedPhone, email, address } = data;
  // The mobile number comes first whenever both are known. If neither is, the empty list is
  // replaced by undefined below, so the record has no `phoneNumbers` at all.
  const phoneNumbers = [
    ...(mobilePhone != null ? [{ label: 'mobile', number: mobilePhone }] : []),
    ...(fixedPhone != null ? [{ label: 'fixed', number: fixedPhone }] : []),
  ];
  // `?? undefined` turns null into undefined for the sake of the type; `withoutMissing` would drop
  // either.
  return withoutMissing({
    givenName: firstName ?? undefined,
    familyName: lastName ?? undefined,
    company: data.company ?? undefined,
    note: data.notes ?? undefined,
    phoneNumbers: phoneNumbers.length > 0 ? phoneNumbers : undefined,
    emailAddresses: email != null ? [{ label: 'work', email }] : undefined,
    postalAddresses: address != null ? [parseAddress(address)] : undefined,
    displayName:
      Platform.OS === 'android' ? `${firstName ?? ''}${lastName ? ` ${lastName}` : ''}` : undefined,
  });
}
