import { typedNumber } from '@/components/number/rules';
import { dayjs } from '@/core/format/dates';
import { recordIn } from '@/core/format/read';
import { keyValue } from '@/platform/keyValue';
import type { OnlineSellOut, OnlineSellOutRow, SaleDetail } from '@/storage/sellOut/SelloutAPI';
import { type ChecklistRow, chosenIn } from './checklist';
import type { Selection } from './selection';

/** The typed fields of a sale. */
export interface Entry {
  contactName: string;
  phone: string;
  address: string;
  imeI1: string;
  note: string;
  price: number | null;
  quantity: number | null;
}

export const emptyEntry: Entry = {
  contactName: '',
  phone: '',
  address: '',
  imeI1: '',
  note: '',
  price: null,
  quantity: 1,
};

/** The sale from which the form starts: the one that is corrected, or the details remembered from the last one. */
export type BaseSale = Partial<OnlineSellOutRow>;

export const entryOf = (sale: BaseSale): Entry => ({
  contactName: sale.contactName ?? '',
  phone: sale.phone ?? '',
  address: sale.address ?? '',
  imeI1: sale.imeI1 ?? '',
  note: sale.note ?? '',
  price: typedNumber(String(sale.price ?? '')),
  quantity: typedNumber(String(sale.quantity ?? 1)),
});

/**
 * The sale as it is sent. Its `Id` is 0 without a base, and missing if the base is remembered details, which have no
 * id.
 */
export function bodyOf(
  ShopId: number | null | undefined,
  { product }: Selection,
  entry: Entry,
  checklist: readonly ChecklistRow[],
  base: BaseSale | undefined,
): OnlineSellOut {
  const detail: SaleDetail = {
    ProductId: product?.id,
    ProductCode: product?.productCode,
    Quantity: entry.quantity,
    CustName: entry.contactName || null,
    CustPhone: entry.phone || null,
    CustAddress: entry.address || null,
    Price: entry.price,
    Note: entry.note || null,
    IMEI1: entry.imeI1 || null,
    Id: base ? base.id : 0,
  };
  return {
    ShopId,
    SellDate: dayjs().format('YYYY-MM-DD'),
    Details: JSON.stringify([detail]),
    Photos: JSON.stringify(chosenIn(checklist)),
  };
}

/** A sale as it is saved until the server has accepted it. */
export interface Unsent extends Entry {
  selection: Selection;
  checklist: ChecklistRow[];
  /** The details are remembered for the next sale. */
  keeps: boolean;
}

/** The name of the draft. A store has one for new sales, and one for each sale that is corrected. */
export const draftOf = (shopId: number | null | undefined, corrected?: BaseSale) =>
  `${shopId ?? 0}ONLINESALE ${corrected?.id ?? ''}`;

const key = 'SELLOUTLUMO';

interface Remembered {
  isSaveInfo: boolean;
  shopId: number | null | undefined;
  itemSaveInfo: BaseSale;
}

/** The details that the user wanted to keep for the next sale in the store. */
export async function remembered(shopId: number | null | undefined): Promise<BaseSale | undefined> {
  const record = recordIn<Remembered>(await keyValue.get(key));
  return record?.isSaveInfo === true && record.shopId === shopId ? recordIn<BaseSale>(record.itemSaveInfo) : undefined;
}

/** On a full phone, nothing is remembered. The sale counts all the same. */
export const remember = (record: Remembered) =>
  keyValue.set(key, JSON.stringify(record)).catch((error) => console.log(`${key}: ${error}`));

export function rememberedOf(selection: Selection, entry: Entry, checklist: readonly ChecklistRow[]): BaseSale {
  const { contactName, phone, address, price, quantity } = entry;
  return {
    category: selection.category?.name,
    segment: selection.segment?.name,
    subSegment: selection.subSegment?.name,
    productId: selection.product?.id ?? undefined,
    customerInfo: JSON.stringify(checklist),
    contactName,
    phone,
    address,
    price,
    quantity,
  };
}
