import { type Flag, isOn, listIn } from '@/core/format/read';
import { enteredValue } from '@/storage/visitRows/entered';

/** A field of a form that the server defines, with telling names for the members of its record. */
export interface ServerField {
  /** The name of the value that the field edits. */
  key: string;
  kind: string;
  name: string;
  /** A length, an amount or a count, depending on the field. */
  limit: number | null;
  placeholder: string;
  isLocked: boolean;
  choices?: object[];
}

export interface FieldRecord {
  ref_Name?: string | null;
  ref_Code?: string | null;
  name?: string | null;
  numberValue?: number | null;
  textValue?: Flag;
  /** 1: the user cannot change the field. */
  ref_Id?: Flag;
  filterList?: string | null;
}

export const fieldOf = (record: FieldRecord): ServerField => ({
  key: record.ref_Name ?? '',
  kind: record.ref_Code ?? '',
  name: record.name ?? '',
  limit: enteredValue(record.numberValue ?? null),
  placeholder: String(enteredValue(record.textValue) ?? ''),
  isLocked: isOn(record.ref_Id),
  choices: listIn(record.filterList),
});
