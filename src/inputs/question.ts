import type { KeyboardTypeOptions } from 'react-native';
import type { ChoiceItem } from '@/components/choice/chosen';
import type { PhotoInfo } from '@/core/state/types';
import type { PhotoSource } from '@/photos/ownPhotos';

// Servers ask many kinds of question in many ways. A form turns its records into these, and gets back what an answer
// changes in them.

/** How long a text is, how large a number, how late a day "YYYY-MM-DD", how many choices or photos. */
export interface Limit {
  min?: number | string | null;
  max?: number | string | null;
}

interface Common {
  /** A refusal names it as its field. */
  key: string | number;
  label?: string | null;
  isRequired?: boolean;
  limit?: Limit;
}

interface Typed<Change> extends Common {
  /** A number is the text that was typed, too: some begin with 0. */
  kind: 'text' | 'number';
  value: string | number | null | undefined;
  placeholder?: string;
  /** The text has several lines. */
  isLong?: boolean;
  /** Short enough for a third of the width. */
  isNarrow?: boolean;
  maxLength?: number;
  /** In place of the one of its kind. */
  keyboard?: KeyboardTypeOptions;
  write: (text: string) => Change;
  /** It looks like a field that only shows its text. */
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
  /** So many that they are searched. */
  isLongList?: boolean;
  /** Gets the choice that was pressed. */
  write: (pressed: ChoiceItem) => Change;
}

interface Picked<Change> extends Common {
  /** One of so many choices that a sheet asks for it. */
  kind: 'pick';
  /** The name of the chosen one. */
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
  /** Gets "" when the user takes the day back. */
  write: (day: string) => Change;
}

interface Photographed extends Common {
  kind: 'photos';
  value: readonly PhotoInfo[];
  /** Where new ones come from. */
  sources: readonly PhotoSource[];
  add: (source: PhotoSource) => Promise<unknown>;
  /** Photos that are kept in an album; otherwise they show here. */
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
