import { isOn } from '@/core/format/read';
import { uuid } from '@/platform/uuid';
import type { Place } from '../regions/regions';

/** A store as it is edited in the form and sent to the server. */
export interface NewStoreItem extends Required<Place> {
  shopId: number;
  shopCode: string;
  codeDealer?: string | null;
  shopName: string | null;
  address: string | null;
  warehouseName: string | null;
  warehouseCode: string | null;
  dealerName: string | null;
  dealerId: number | null;
  supDealerName: string | null;
  /** JSON text of the options of a choice, each with its `isChoose`; "[]" while none was touched. */
  supType: string;
  email: string | null;
  phone: string | null;
  contactName?: string | null;
  storeSize: string | null;
  frequencyValue: string | null;
  /** Visits a month. */
  frequency: number;
  provinceName: string | null;
  districtName: string | null;
  townName: string | null;
  potentialOutput: string | null;
  latitude: number;
  longitude: number;
  /** Links a new store with its overview photo. */
  idStore: string | null;
  imageOverview?: string | null;
  regionId?: number | null;
  editableProvince?: boolean;
  editableArea?: boolean;
  /** The server may define more fields. */
  [code: string]: unknown;
}

const blank = {
  shopName: null,
  address: null,
  warehouseName: null,
  warehouseCode: null,
  dealerName: null,
  dealerId: null,
  supDealerName: null,
  supType: '[]',
  email: null,
  phone: null,
  storeSize: null,
  frequencyValue: null,
  frequency: 0,
  provinceCode: null,
  districtCode: null,
  townCode: null,
  provinceName: null,
  districtName: null,
  townName: null,
  potentialOutput: null,
  latitude: 0,
  longitude: 0,
};

/** A store that the server does not know yet. */
export const newStore = (codePrefix: string): NewStoreItem => ({
  ...blank,
  shopId: 0,
  shopCode: codePrefix + (Math.floor(Math.random() * 999_999) + 100),
  idStore: uuid(),
  imageOverview: null,
  contactName: null,
  levelCode: null,
  level: null,
  shopFormatId: null,
  shopFormat: null,
});

/** What the form takes from the server's record of a store. */
const known = [
  'shopName',
  'address',
  'dealerName',
  'supDealerName',
  'dealerId',
  'email',
  'phone',
  'contactName',
  'storeSize',
  'frequency',
  'provinceCode',
  'districtCode',
  'townCode',
  'provinceName',
  'districtName',
  'townName',
  'regionId',
  'supType',
  'frequencyValue',
  'potentialOutput',
] as const;

export type StoreInfo = Partial<Record<(typeof known)[number] | 'editableProvince' | 'editableArea', unknown>>;

/** A store with what the server knows of it. */
export const knownStore = (shopId: number, shopCode: string, info: StoreInfo = {}): NewStoreItem => ({
  ...blank,
  shopId,
  shopCode,
  codeDealer: null,
  contactName: null,
  idStore: null,
  ...Object.fromEntries(known.filter((name) => info[name]).map((name) => [name, info[name]])),
  editableProvince: isOn(info.editableProvince),
  editableArea: isOn(info.editableArea),
});
