import { type Flag, listIn } from '@/core/format/read';
import type { RegionResult } from '../regions/regions';
import type { NewStoreItem } from './record';

/** A field of the store form, as the server defines it. */
export interface StoreFormField {
  /** Its kind. */
  ref_Name: string;
  /** What it changes in the record. */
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
  /** 1 in a multiple choice: it is chosen. */
  isChoose?: number;
  /** What else a pick brings along. */
  [member: string]: unknown;
}

/** What the fields tell, with their code. */
export interface Handlers {
  handlerItemChangeText: (value: string | number, code: string) => void;
  handlerSelectItem: (picked: StoreFormOption | RegionResult, code: string) => void;
  handlerAddressChoose: (address: string, code: string) => void;
  handlerSelectMultiItem: (code: string, options: StoreFormOption[]) => void;
}

export const optionsOf = ({ dataItem }: StoreFormField) => listIn<StoreFormOption>(dataItem) ?? [];

/** What a record has for a field. */
export const entryOf = (store: NewStoreItem, code: string) => store[code === 'warehouse' ? 'warehouseName' : code];

/** The options of a multiple choice: those of the dealer, until one was touched. */
export function choicesOf(store: NewStoreItem, field: StoreFormField): StoreFormOption[] {
  const { filterList } = field;
  if (!filterList) return [];
  if (store.supType !== '[]') return listIn<StoreFormOption>(store.supType) ?? [];
  return optionsOf(field).filter(({ dealerName }) => dealerName === store[filterList]);
}
