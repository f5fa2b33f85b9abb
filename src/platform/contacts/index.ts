import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';
import type { PhoneContact } from './types';

const fields = [
  ContactField.FULL_NAME,
  ContactField.FAMILY_NAME,
  ContactField.GIVEN_NAME,
  ContactField.PHONES,
] as const;

/** The phone's address book; null if the user does not allow access. */
export async function readContacts(): Promise<PhoneContact[] | null> {
  if (!(await requestPermissionsAsync()).granted) return null;
  const contacts = await Contact.getAllDetails(fields);
  return contacts.map(({ id, fullName, familyName, givenName, phones }) => ({
    id,
    name: fullName || familyName || givenName || '',
    numbers: phones.flatMap(({ number }) => number ?? []),
  }));
}
