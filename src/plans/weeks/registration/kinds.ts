import type { Palette } from '@/Themes/palettes';

/** In what the registrations of a week differ. */
export interface WeekKind {
  /** When neither the caller nor the menu has one. */
  title: string;
  /** The title is that of the menu. */
  isTitledByMenu?: true;
  /** Fills the bar with the week; without it the bar is framed. */
  bar?: keyof Palette;
  /** A configuration of the week says what its header offers, not the flags of the week. */
  hasConfig?: true;
  /** A closed week is registered all the same. */
  ignoresLock?: true;
  /** All stores of the week offer the shifts of the first, and none twice a day, also no leave. */
  hasOneShiftList?: true;
  /** Every store needs a shift, not only every day. */
  needsEveryShift?: true;
  /** Days off need their reason, so that the group of a chosen shift counts. */
  needsReasons?: true;
  /** Blanks are letters of a note. */
  countsBlanks?: true;
  /** A chosen shift asks for its note. */
  marksNote?: true;
  /** The menu says how many days ahead a shift can be changed. */
  hasNotice?: true;
  /** Another store can be chosen for a day; its photos go one by one, and are not kept. */
  choosesStores?: true;
  /** Photos are taken under a note. */
  notesPhotos?: true;
  /** Asked before photos go. */
  photoQuestion?: string;
}
