import { type Flag, isOn, listIn } from '@/core/format/read';
import { enteredValue } from '@/storage/visitRows/entered';

/** A field of a form that the server defines, whose record has a member for everything, but not for each its own. */
export interface ServerField {
  /** What it edits. */
  key: string;
  kind: string;
  name: string;
  /** A length, an amount or a count, by the field. */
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
  /** 1: the field only shows what it holds. */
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
