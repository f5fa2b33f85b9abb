export interface PhoneContact {
  id: string;
  /** As the phone shows it; empty if the contact has none. */
  name: string;
  numbers: string[];
}
