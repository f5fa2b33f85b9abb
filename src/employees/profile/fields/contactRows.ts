import type { PhoneContact } from '@/platform/contacts/types';

const withoutBlanks = (number: string) => number.replace(/\s/g, '');

/** The address book as it is shown and searched: a number is found with its blanks and without. */
export const rowsOf = (contacts: readonly PhoneContact[]) =>
  contacts
    .map(({ name, ...contact }) => ({
      ...contact,
      name: name || 'No Name',
      note: contact.numbers.join('\n'),
      plain: contact.numbers.map(withoutBlanks).join('\n'),
    }))
    .sort((one, other) => one.name.localeCompare(other.name, 'vi'));

/** The text that the profile saves for a contact. */
export const contactText = ({ name, numbers }: Pick<PhoneContact, 'name' | 'numbers'>) =>
  numbers.map((number) => `${name} - ${withoutBlanks(number)}`).join(',');
