import { isOn } from '@/core/format/read';
import type { PhotoInfo } from '@/core/state/types';
import type { EvidenceUpload } from '@/storage/sellOut/SelloutAPI';
import { photoRecord } from '@/storage/send/photoEntries';
import { type EvidenceSale, fieldsOf } from './evidenceSales';

/** The kinds of photo that prove a sale; a photo's type is its kind and the sale. */
export const kinds = ['VAT', 'BILL', 'CRM', 'FSM'] as const;
export type Kind = (typeof kinds)[number];
export const typeOf = (kind: Kind, { SaleId }: Pick<EvidenceSale, 'SaleId'>) => `${kind}_${SaleId}`;

/** What the user has entered for a sale. */
export interface Entry {
  /** The further details by their `Ref_Code`. */
  info?: Record<string, string>;
  billCodeFilter?: string;
  billFromLink?: string;
  note?: string;
  isCancel?: 0 | 1;
  isNotVerify?: 0 | 1;
  statusVerify?: string;
}

/** The entries by the id of the sale. */
export type Entries = Record<number, Entry>;

/** A sale with what is about to be sent for it. */
export interface Proof {
  sale: EvidenceSale;
  entry: Entry;
  photos: PhotoInfo[];
}

/** The open sales that have entries or unsent photos, in the server's order. */
export function proofsOf(sales: readonly EvidenceSale[], entries: Entries, unsent: readonly PhotoInfo[]): Proof[] {
  return sales
    .filter(({ isLockEvident }) => isOn(isLockEvident, 0))
    .map((sale) => {
      const types: unknown[] = kinds.map((kind) => typeOf(kind, sale));
      return {
        sale,
        entry: entries[sale.SaleId] ?? {},
        photos: unsent.filter(({ photoType }) => types.includes(photoType)),
      };
    })
    .filter(({ entry, photos }) => photos.length > 0 || Object.keys(entry).length > 0);
}

export function uploadOf({ sale, entry, photos }: Proof): EvidenceUpload {
  const { info, ...rest } = entry;
  const details = {
    ...info,
    dataUpdate: sale.dataUpdate ?? '[]',
    ProductName: sale.ProductName,
    isCheckInfo: info ? 1 : 0,
    isImageVAT: Number(sale.isImageVAT),
    isBillFromLink: Number(sale.isBillFromLink),
    isCheckBillFromLink: Number(sale.isBillFromLink),
  };
  return {
    ...rest,
    saleId: sale.SaleId,
    itemUpdate: JSON.stringify(details),
    itemPhoto: JSON.stringify(photos.map((photo) => photoRecord(photo, photo.accuracy))),
  };
}

/** Returns the accepted entries as undefined, which clears them. Those that the user has changed meanwhile stay. */
export function afterSend(entries: Entries, proofs: readonly Proof[]): Record<number, undefined> {
  const isArrived = ({ sale, entry }: Proof) => JSON.stringify(entries[sale.SaleId]) === JSON.stringify(entry);
  return Object.fromEntries(proofs.filter(isArrived).map(({ sale }) => [sale.SaleId, undefined]));
}

/** Whether all details that the server requires are there. */
export function hasDetails(sale: EvidenceSale, { info = {} }: Entry): boolean {
  const required = fieldsOf(sale).filter(({ IsRequired }) => isOn(IsRequired));
  return required.length > 0 && required.every(({ Ref_Code }) => !!info[Ref_Code]);
}

const statuses = ['Trạng thái', 'ONLINE', 'OFFLINE'];
/** The status of the order after a press on it. */
export const nextStatus = (status = statuses[0]) => statuses[(statuses.indexOf(status ?? '') + 1) % statuses.length];
