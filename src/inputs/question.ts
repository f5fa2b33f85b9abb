import type { KeyboardTypeOptions } from 'react-native';
import type { ChoiceItem } from '@/components/choice/chosen';
import type { PhotoInfo } from '@/core/state/types';
import type { PhotoSource } from '@/photos/ownPhotos';

// The servers define questions in many ways. A form converts its records to these types, and gets back what an answer
// changes in a record.

/** Limits the length of a text, a number, a day "YYYY-MM-DD", or the number of choices or photos. */
export interface Limit {
  min?: number | string | null;
  max?: number | string | null;
}

interface Common {
  /** A failed check leads the user to the question with this key. */
  key: string | number;
  label?: string | null;
  isRequired?: boolean;
  limit?: Limit;
}

interface Typed<Change> extends Common {
  /** `write` gets a number as typed text, because some begin with 0. */
  kind: 'text' | 'number';
  value: string | number | null | undefined;
  placeholder?: string;
  /** The text has several lines. */
  isLong?: boolean;
  /** Short enough for a third of the width. */
  isNarrow?: boolean;
  maxLength?: number;
  /** Replaces the default keyboard. */
  keyboard?: KeyboardTypeOptions;
  write: (text: string) => Change;
  /** Makes the field look locked, although the text can be changed. */
  isMuted?: boolean;
  /** What is wrong with the text, told below it. */
  fault?: string;
}

interface Chosen<Change> extends Common {
  /** One choice, or several. */
  kind: 'choice' | 'choices';
  choices: readonly ChoiceItem[];
  value: readonly ChoiceItem[];
  /** The chips are one line that scrolls sideways. */
  isLine?: boolean;
  /** Shows a search field above the choices. */
  isLongList?: boolean;
  /** Gets the choice that was pressed. */
  write: (pressed: ChoiceItem) => Change;
}

interface Picked<Change> extends Common {
  /** One of many choices, from a sheet with a search. */
  kind: 'pick';
  /** The name of the current choice. */
  value: string | null | undefined;
  icon?: string;
  hint?: string;
  load: () => Promise<readonly ChoiceItem[]>;
  write: (picked: ChoiceItem) => Change;
}

interface YesNo<Change> extends Common {
  kind: 'yesNo';
  value: boolean | null;
  write: (answer: boolean) => Change;
}

interface Dated<Change> extends Common {
  kind: 'date';
  value: string | null | undefined;
  /** Gets "" when the user clears the day. */
  write: (day: string) => Change;
}

interface Photographed extends Common {
  kind: 'photos';
  value: readonly PhotoInfo[];
  /** Where new photos come from. */
  sources: readonly PhotoSource[];
  add: (source: PhotoSource) => Promise<unknown>;
  /** Opens the album with the photos. Without it, they are shown here. */
  showAlbum?: () => void;
  remove?: (photo: PhotoInfo) => unknown;
}

/** `Change` is what the form does with an answer: mostly the fields of a record that it changes. */
export type Question<Change> =
  Typed<Change> | Chosen<Change> | Picked<Change> | YesNo<Change> | Dated<Change> | Photographed;

/** A question of certain kinds, whatever its answer changes. */
export type Asked<Kind extends Question<unknown>['kind'] = Question<unknown>['kind']> = Extract<
  Question<unknown>,
  { kind: Kind }
>;

export interface InputProps<Kind extends Asked['kind'], Answer> {
  question: Asked<Kind>;
  isOpen: boolean;
  onAnswer: (answer: Answer) => void;
}
