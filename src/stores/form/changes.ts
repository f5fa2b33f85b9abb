// What an entry changes in the record of a store.
import { typedPhone } from '@/core/format/validation';
import type { StoreFormOption } from './fields';
import type { NewStoreItem } from './record';

type Change = Partial<NewStoreItem>;

/** What differs between creating and updating a store. */
export interface Mode {
  /** The phone number after something was typed. */
  phoneOf: (typed: string, held: string | null) => string | null;
  /** What else changes with the dealer. */
  ofDealer: Change;
  /** Lists of choices show their hints. */
  hasHints: boolean;
  /** A text is selected when its field gets the cursor. */
  selectsText: boolean;
}

export const creating: Mode = {
  phoneOf: (typed) => typed,
  ofDealer: {},
  hasHints: true,
  selectsText: false,
};

export const updating: Mode = {
  phoneOf: typedPhone,
  ofDealer: { supType: '[]' },
  hasHints: false,
  selectsText: true,
};

export function textChange(mode: Mode, store: NewStoreItem, value: string | number, code: string): Change {
  if (code === 'phone') return { phone: mode.phoneOf(String(value), store.phone) };
  if (code === 'frequency') return { frequency: Number.parseInt(String(value), 10) || 0 };
  return { [code]: value };
}

const levels = ['provinceCode', 'districtCode', 'townCode', 'provinceName', 'districtName', 'townName'];

/** For each field, the members of the record that a pick sets, and the members of the option with their values. */
const picks: Record<string, Record<string, string>> = {
  warehouse: { warehouseCode: 'wareHouseCode', warehouseName: 'itemName' },
  dealerName: { dealerId: 'dealerId', dealerName: 'itemName' },
  shopAddress: Object.fromEntries(levels.map((name) => [name, name])),
  frequencyValue: { frequency: 'itemValue', frequencyValue: 'itemName' },
  potentialOutput: { potentialOutput: 'itemName' },
  level: { levelCode: 'itemCode', level: 'itemName' },
  shopFormat: { shopFormatId: 'itemId', shopFormat: 'itemName' },
};

export function pickChange(mode: Mode, option: object, code: string): Change {
  const taken = Object.entries(picks[code] ?? {}).map(([name, member]) => [
    name,
    (option as Record<string, unknown>)[member] ?? null,
  ]);
  return { ...Object.fromEntries(taken), ...(code === 'dealerName' && mode.ofDealer) };
}

/** The options of a multiple choice after a press on one of them. */
export const pressed = (options: readonly StoreFormOption[], optionIndex: number) =>
  options.map((option, index) =>
    index === optionIndex ? { ...option, isChoose: option.isChoose === 1 ? 0 : 1 } : option,
  );
