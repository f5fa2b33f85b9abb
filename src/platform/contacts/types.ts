export interface PhoneContact {
  id: string;
  /** As the phone shows it; "" for who has none. */
  name: string;
  numbers: string[];
}
