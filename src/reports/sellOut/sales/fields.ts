import { type Flag, isOn, recordIn } from '@/core/format/read';
import { typedPhone } from '@/core/format/validation';
import { _competitorId } from '@/editions/config';
import { fieldOf, type ServerField } from '@/inputs/field';
import type { ListRow } from '@/storage/queries/masterLists';
import type { NewSale } from '@/storage/sellOut/sales';
import { enteredValue } from '@/storage/visitRows/entered';

// The fields of the sell-out form, as the server's list defines them.

/** A sale as it is entered: the row to be, and what only the form knows. */
export interface Entry extends NewSale {
  /** Of the sale that is corrected. */
  sellId?: number;
  /** The store chosen, where the form asks for one. */
  shop?: number;
}

/** How many letters and digits a number has, and where the first letter stands. */
export interface NumberFormat {
  /** 1 switches the check on. */
  isCheckCharacters?: Flag;
  /** From 1 on. */
  characterPosition?: Flag;
  numCharacters?: Flag;
  numDigits?: Flag;
}

export interface Field extends ServerField {
  /** Not only 0 and 1: a serial number has more. */
  required: number;
  isNumeric: boolean;
  format?: NumberFormat;
}

export const fieldsOf = (rows: readonly ListRow[]): Field[] =>
  rows.map((row) => ({
    ...fieldOf(row),
    required: Number(row.isRequired) || 0,
    isNumeric: row.code === 'm2',
    format: recordIn<NumberFormat>(row.filterList),
  }));

/** Switches of the report's menu item. */
export interface Settings {
  /** 1: the report goes under a number of its own. */
  isUseSellOut?: Flag;
  /** 1: nothing is sent on a later day, or in a later month. */
  isCheckOldDate?: Flag;
  isCheckOldMonth?: Flag;
  /** 1: sales are of this month. */
  isLockMonth?: Flag;
  /** 1, or not set: a sale names its product. */
  isCheckModel?: Flag;
  /** 1: serial numbers are digits, and so is what fields of the kind "template" hold. */
  isOnlyNumber?: Flag;
  /** -1: serial numbers are not looked up. */
  isCheckIMEI?: Flag;
  /** 1: the two serial numbers of a product are looked up as a pair. */
  isOtherCheck?: Flag;
  /** 1: and one of them is enough. */
  checkDuplicate?: Flag;
  /** 1: the server looks them up, too; as a pair with `isDoubleImei`. */
  isCheckIMEISystem?: Flag;
  isDoubleImei?: Flag;
  /** 1: the two may be equal. */
  isMismatched?: Flag;
}

export const isOwnBrand = ({ competitorId }: Entry) => !competitorId || competitorId === _competitorId;

/** A sale that is corrected has its store already. */
export const storeOf = ({ shop, shopId }: Entry) => shop ?? shopId;

export const needsProduct = ({ isCheckModel }: Settings) =>
  enteredValue(isCheckModel ?? null) === null || isOn(isCheckModel);

const names: Record<string, keyof Entry> = { competitor: 'division', products: 'productName' };

export const valueIn = (entry: Entry, { key }: Pick<Field, 'key'>) =>
  enteredValue(entry[names[key] ?? (key as keyof Entry)]);

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** What a field holds after the user has typed. */
export function typed(text: string, { key, kind }: Field, entry: Entry, { isOnlyNumber }: Settings): string | null {
  if (isOn(isOnlyNumber) && (key === 'serial' || kind === 'template')) return digitsOf(text);
  if (kind === 'phone') return typedPhone(text, valueIn(entry, { key }));
  return key === 'serial' || key === 'IMEI2' ? text.replace(/\s/g, '') : text;
}
