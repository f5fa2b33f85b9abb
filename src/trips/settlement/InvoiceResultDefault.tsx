import type { TripDay } from '../model/days';
import type { TripDocument } from './documents';

interface Props {
  /** Its month shows first. */
  day: TripDay;
  onDocument: (document: TripDocument) => void;
}

export function InvoiceResultDefault(_props: Props) {
  return null;
}
