import { type Flag, isOn, recordIn } from '@/core/format/read';
import { typedPhone } from '@/core/format/validation';
import { _competitorId } from '@/editions/config';
import { fieldOf, type ServerField } from '@/inputs/field';
import type { ListRow } from '@/storage/queries/masterLists';
import type { NewSale } from '@/storage/sellOut/sales';
import { enteredValue } from '@/storage/visitRows/entered';

// The fields of the sell-out form, as the server's list defines them.

/** A sale while it is entered: the row to save, with members that only the form has. */
export interface Entry extends NewSale {
  /** The id of the sale that is corrected. */
  sellId?: number;
  /** The store chosen, where the form asks for one. */
  shop?: number;
}

/** How many letters and digits a number has, and where its first letter is. */
export interface NumberFormat {
  /** 1 switches the check on. */
  isCheckCharacters?: Flag;
  /** The position of the first letter, from 1. */
  characterPosition?: Flag;
  numCharacters?: Flag;
  numDigits?: Flag;
}

export interface Field extends ServerField {
  /** 1: required. For serial numbers also 2 (any length) and 3 (required, any length). */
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
  /** 1: the report is sent under an id of its own, not under that of the menu item. */
  isUseSellOut?: Flag;
  /** 1: the report can be sent only on the day (`isCheckOldDate`) or in the month (`isCheckOldMonth`) of the visit. */
  isCheckOldDate?: Flag;
  isCheckOldMonth?: Flag;
  /** 1: the day of a sale must be in this month. */
  isLockMonth?: Flag;
  /** 1 or not set: a sale needs a product. */
  isCheckModel?: Flag;
  /** 1: serial numbers and fields of the kind "template" consist of digits. */
  isOnlyNumber?: Flag;
  /** -1: serial numbers are not looked up. */
  isCheckIMEI?: Flag;
  /** 1: the two serial numbers of a product are looked up as a pair. */
  isOtherCheck?: Flag;
  /** 1: if the pair is not found, one of its numbers is enough. */
  checkDuplicate?: Flag;
  /** 1: the server looks up serial numbers, too, with `isDoubleImei` as a pair. */
  isCheckIMEISystem?: Flag;
  isDoubleImei?: Flag;
  /** 1: the two serial numbers can be equal. */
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
