import { faultOf, type Limits } from '@/components/number/rules';
import type { Stop } from '@/core/checks/checks';
import { type Flag, isOn } from '@/core/format/read';
import { shortestNote } from '@/core/format/validation';
import { enteredValue } from '@/storage/visitRows/entered';
import type { RowRule } from './rows';

// The numbers and notes that the settings of a report ask of each row.

export interface ListInput {
  id: number;
  name: string;
  /** The column that holds the number. */
  displayType: string;
  placeholder?: string;
  isRequired?: Flag;
  /** On: 0 is a valid answer. */
  isZero?: Flag;
  /** Also the step. Default: a minimum of 1000, without a step. */
  min?: Flag;
  max?: Flag;
}

export interface ListNote {
  name: string;
  /** The column that holds the note. */
  noteType: string;
  isRequired?: Flag;
  /** The `id` of the number whose absence it explains. */
  subCode?: Flag;
}

/** Returns the refusal of a number or note that is missing or wrong in a row. */
type SayOf<Entry, Row> = (entry: Entry, row: Row) => Stop;

const valueIn = (row: object, column: string) => enteredValue((row as Record<string, unknown>)[column]);
const noteIn = (row: object, { noteType }: ListNote) => valueIn(row, noteType);

function numberIn(row: object, { displayType }: ListInput): number | null {
  const value = valueIn(row, displayType);
  return value === null ? null : Number(value);
}

function isAnswered(row: object, input: ListInput): boolean {
  const value = numberIn(row, input);
  return !!value || (value === 0 && isOn(input.isZero));
}

/** Whether a row has any answer, be it a number or a note. */
export const isEntered =
  (inputs: readonly ListInput[], notes: readonly ListNote[]) =>
  (row: object): boolean =>
    inputs.some((input) => isAnswered(row, input)) || notes.some((note) => noteIn(row, note) !== null);

export const limitsOf = ({ min, max, isZero }: ListInput): Limits & { min: number; max: number } => ({
  min: Number(enteredValue(min) ?? 1000),
  max: Number(max) || 1_000_000_000,
  step: Number(min) || 1,
  mayBeZero: isOn(isZero),
});

/** Checks each number: a required one must be there, and each must be within its limits. */
export const numbersHold =
  <Row extends object>(
    inputs: readonly ListInput[],
    say: { missing: SayOf<ListInput, Row>; wrong: SayOf<ListInput, Row> },
  ): RowRule<Row> =>
  (row) => {
    for (const input of inputs) {
      const at = { field: input.displayType };
      if (isOn(input.isRequired) && !isAnswered(row, input)) return { ...say.missing(input, row), at };
      const value = numberIn(row, input);
      if (value !== null && faultOf(value, limitsOf(input))) return { ...say.wrong(input, row), at };
    }
  };

/** A note may be empty, but one with fewer than `shortestNote` characters is too short. */
export const isShortNote = (text: string) => text.length > 0 && text.length < shortestNote;

/** Checks each note: a required one must be there. With `short`, notes that are too short are refused, too. */
export const notesHold =
  <Row extends object>(
    notes: readonly ListNote[],
    say: { missing: SayOf<ListNote, Row>; short?: SayOf<ListNote, Row> },
  ): RowRule<Row> =>
  (row) => {
    for (const note of notes) {
      const at = { field: note.noteType };
      const text = noteIn(row, note);
      if (text === null && isOn(note.isRequired)) return { ...say.missing(note, row), at };
      if (text !== null && say.short && isShortNote(String(text))) return { ...say.short(note, row), at };
    }
  };

/** If a number is empty or 0, the note that explains it must be there. */
export const gapsAreExplained =
  <Row extends object>(
    inputs: readonly ListInput[],
    notes: readonly ListNote[],
    say: SayOf<ListNote, Row>,
  ): RowRule<Row> =>
  (row) => {
    const isGap = ({ subCode }: ListNote) =>
      inputs.some((input) => String(input.id) === String(subCode) && !numberIn(row, input));
    const note = notes.find((entry) => noteIn(row, entry) === null && isGap(entry));
    return note && { ...say(note, row), at: { field: note.noteType } };
  };
