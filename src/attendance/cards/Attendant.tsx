import type { Navigation } from '@/core/navigation/navigation';
import type { ATTENDANT } from '@/storage/attendance/kinds';

interface Props {
  navigation: Navigation;
  /** Asks for a reason; it comes back in the event "CAMERA_NOTE". */
  noteAttendant: (kind: keyof typeof ATTENDANT, title: string) => void;
}

/** The attendance marks of the current visit, and the way to the next one. */
export function Attendant(_: Props) {
  return null;
}
