import type { Flag } from '@/core/format/read';

/** What the server says of the report on the material on products. */
export interface PosmSettings {
  /** On: a display that misses its target needs a note. */
  isDisplayTarget?: Flag;
  /** On: only the products have notes. */
  isUseNoteProduct?: Flag;
}
