import type { Palette } from '@/Themes/palettes';

/** What differs between the screens that register a week. */
export interface WeekKind {
  /** Used if there is no title from the caller or the menu item. */
  title: string;
  /** Takes the title from the menu item instead of the caller. */
  isTitledByMenu?: true;
  /** The colour of the bar with the week. By default the bar has a frame instead. */
  bar?: keyof Palette;
  /** `PlanConfig` says what can be done with the week, not the flags in `PlanWeek`. */
  hasConfig?: true;
  /** A closed week can be registered, too. */
  ignoresLock?: true;
  /** All rows offer the shifts of the first one, and no shift can be chosen twice on a day, not even leave. */
  hasOneShiftList?: true;
  /** Every store needs a shift, not only every day. */
  needsEveryShift?: true;
  /** Days off need a reason where `isNoteCopy` is 1. */
  needsReasons?: true;
  /** Blanks count towards the length of a note. */
  countsBlanks?: true;
  /** Marks the note as incomplete when a shift is chosen. */
  marksNote?: true;
  /** The menu says how many days ahead a shift can be changed. */
  hasNotice?: true;
  /** Another store can be chosen for a day. Photos are sent one by one, and are not saved on the phone. */
  choosesStores?: true;
  /** Photos need a note. */
  notesPhotos?: true;
  /** Asked before photos are sent. */
  photoQuestion?: string;
}
