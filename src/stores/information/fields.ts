// The fields of the two forms about a store, which read the same records in different ways.
import { type Flag, isOn } from '@/core/format/read';
import { type FieldRecord, fieldOf, type ServerField } from '@/inputs/field';

/** The server's data of a store, by the keys of the fields. Members without a field are sent back unchanged. */
export type Values = Record<string, unknown>;

interface StoreInfoField extends Omit<FieldRecord, 'name' | 'textValue'> {
  groupId: number;
  groupName: string;
  itemName: string;
  textValue?: Flag;
  decimalValue?: Flag;
  selectValue?: Flag;
  upload?: Flag;
}

export interface InformationField extends ServerField {
  /** The tab of the field. */
  groupId: number;
  groupName: string;
  /** The longest phone number, in digits. */
  longest?: number;
  /** Makes the field look locked, although the text can be changed. */
  isMuted?: boolean;
}

/** A field as the form of the visited store has it: named by `ref_Name`, of the kind `ref_Code`. */
export function visitedStoreField(record: Record<string, unknown>): InformationField {
  const row = record as unknown as StoreInfoField;
  const { groupId, groupName, itemName, ref_Code, decimalValue, upload } = row;
  const field = fieldOf({ ...row, name: itemName });
  const isNumber = ref_Code === 'number';
  return {
    ...field,
    groupId,
    groupName,
    kind: isNumber && isOn(decimalValue) ? 'decimal' : field.kind,
    placeholder: field.placeholder || (isNumber ? 'Số lượng' : ''),
    isLocked: false,
    isMuted: ref_Code === 'text' && isOn(upload),
  };
}

/** The first flag that is on decides the kind of the field. */
const flags = [
  ['numberValue', 'number'],
  ['textValue', 'text'],
  ['decimalValue', 'decimal'],
  ['selectValue', 'selected'],
] as const;

/** A field as the form of a store in charge has it: named by `ref_Code`, its kind by flags. */
export function managedStoreField(record: Record<string, unknown>): InformationField {
  const row = record as unknown as StoreInfoField;
  const { groupId, groupName, itemName, ref_Code, ref_Id, filterList } = row;
  const flagged = flags.find(([flag]) => isOn(row[flag]))?.[1] ?? 'yesNo';
  const isText = flagged === 'text';
  const kind = isText && ref_Code?.includes('phone') ? 'phone' : flagged;
  const textValue = `${isText ? 'Nhập' : 'Số lượng'} ${itemName}`;
  const field = fieldOf({ ref_Name: ref_Code, ref_Code: kind, name: itemName, textValue, ref_Id, filterList });
  return { ...field, groupId, groupName, longest: 10 };
}
