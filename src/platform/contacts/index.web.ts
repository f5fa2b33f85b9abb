import type { PhoneContact } from './types';

/** A browser has no address book: these stand in for one. */
export const readContacts = async (): Promise<PhoneContact[] | null> => [
  { id: '1', name: 'Nguyễn Văn Hùng', numbers: ['0500 111 222', '0500 333 444'] },
  { id: '2', name: 'Lê Thị Út', numbers: ['0500 555 666'] },
  { id: '3', name: 'Bác sĩ Đặng', numbers: [] },
];
