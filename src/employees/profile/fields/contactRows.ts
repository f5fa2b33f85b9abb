import type { PhoneContact } from '@/platform/contacts/types';

const withoutBlanks = (number: string) => number.replace(/\s/g, '');

/** The address book as it is shown and searched: a number is found with its blanks and without. */
export function rowsOf(contacts: readonly PhoneContact[]) {
  // On a phone, `localeCompare` makes a new collator for each comparison, which takes many seconds for a long list.
  const { compare } = new Intl.Collator('vi');
  return contacts
    .map(({ name, ...contact }) => ({
      ...contact,
      name: name || 'No Name',
      note: contact.numbers.join('\n'),
      plain: contact.numbers.map(withoutBlanks).join('\n'),
    }))
    .sort((one, other) => compare(one.name, other.name));
}

/** The text that the profile saves for a contact. */
export const contactText = ({ name, numbers }: Pick<PhoneContact, 'name' | 'numbers'>) =>
  numbers.map((number) => `${name} - ${withoutBlanks(number)}`).join(',');
