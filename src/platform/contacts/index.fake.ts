import type { PhoneContact } from './types';

export const readContacts = async () => fakeContacts.all;

/** Set `all` to null for a user who does not allow access. */
const fakeContacts = { all: [] as PhoneContact[] | null };
