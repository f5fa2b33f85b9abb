import { type Flag, listIn } from '@/core/format/read';
import type { RegionResult } from '../regions/regions';
import type { NewStoreItem } from './record';

/** A field of the store form, as the server defines it. */
export interface StoreFormField {
  /** The kind of input. */
  ref_Name: string;
  /** Decides which members of the record the field changes. */
  ref_Code: string;
  itemName: string;
  isRequired?: Flag;
  placeholder?: string | null;
  iconName?: string | null;
  /** JSON text of `StoreFormOption`s. */
  dataItem?: string | null;
  /** The member of the record whose value selects the options of a multiple choice. */
  filterList?: string | null;
  /** The highest value of a slider. */
  lengthValue?: number | string | null;
}

export interface StoreFormOption {
  itemName: string;
  isColor?: string | null;
  /** The dealer that an option of a multiple choice belongs to. */
  dealerName?: string | null;
  /** 1 if the option of a multiple choice is chosen. */
  isChoose?: number;
  /** The values that a pick sets in the record. */
  [member: string]: unknown;
}

/** The callbacks of the fields. `code` is the `ref_Code` of the field. */
export interface Handlers {
  handlerItemChangeText: (value: string | number, code: string) => void;
  handlerSelectItem: (picked: StoreFormOption | RegionResult, code: string) => void;
  handlerAddressChoose: (address: string, code: string) => void;
  handlerSelectMultiItem: (code: string, options: StoreFormOption[]) => void;
}

export const optionsOf = ({ dataItem }: StoreFormField) => listIn<StoreFormOption>(dataItem) ?? [];

/** What a record has for a field. */
export const entryOf = (store: NewStoreItem, code: string) => store[code === 'warehouse' ? 'warehouseName' : code];

/**
 * The options of a multiple choice: those that are saved in the record or, if there are none yet, those that belong to
 * the dealer.
 */
export function choicesOf(store: NewStoreItem, field: StoreFormField): StoreFormOption[] {
  const { filterList } = field;
  if (!filterList) return [];
  if (store.supType !== '[]') return listIn<StoreFormOption>(store.supType) ?? [];
  return optionsOf(field).filter(({ dealerName }) => dealerName === store[filterList]);
}
