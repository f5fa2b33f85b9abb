import type { Flag } from '@/core/format/read';

/** The server's settings for the report on the material on products. */
export interface PosmSettings {
  /** On: a display that misses its target needs a note. */
  isDisplayTarget?: Flag;
  /** On: only the products have notes, not the report as a whole. */
  isUseNoteProduct?: Flag;
}
