import type { MonthChoice } from '@/components/calendar/monthChoice';
import { type Flag, listIn } from '@/core/format/read';
import { finder } from '@/core/format/text';
import { SelloutAPI } from '@/storage/sellOut/SelloutAPI';

type Text = string | null;

/** A sale that needs evidence; the flags say what the server asks for. */
export interface EvidenceSale {
  SaleId: number;
  SaleDate: Text;
  ShopId: number;
  ShopName: Text;
  AddressName: Text;
  ProductName: Text;
  ProductCode: Text;
  Quantity: number | Text;
  CustomerName: Text;
  CustomerAddress: Text;
  CustomerPhone: Text;
  statusEvident: Text;
  /** A colour of the palette. */
  colorStatus: Text;
  /** 0: evidence can still be added. */
  isLockEvident: Flag;
  billCodeFilter: Flag;
  isBillFromLink: Flag;
  isImageVAT: Flag;
  isImageBill: Flag;
  isImageCRM: Flag;
  isStatusVerify: Flag;
  infoVerify: Flag;
  /** What the server has already. */
  BillCodeFilterName: Text;
  BillFromLink: Text;
  note: Text;
  /** JSON text of the further details. */
  dataUpdate: Text;
}

/** A further detail. Its value is saved under `Ref_Code`. */
export interface InfoField {
  Code: string;
  Ref_Code: string;
  ItemName: string;
  IsRequired: Flag;
}

interface DealerEntry {
  dealerName: string;
  /** JSON texts of the sales and of their statuses. */
  dataDetail: string;
  dataGroup: string;
}

export interface Dealer {
  name: string;
  sales: EvidenceSale[];
  statuses: string[];
}

/** The sales of a month by dealer; undefined if the server does not answer. */
export async function evidenceSales(month: MonthChoice): Promise<Dealer[] | undefined> {
  let dealers: Dealer[] | undefined;
  await SelloutAPI.getEvidentList<DealerEntry>({ ...month, loadYearMonth: false, jsonFilter: {} }, (entries) => {
    dealers = entries.map(({ dealerName, dataDetail, dataGroup }) => ({
      name: dealerName,
      sales: listIn<EvidenceSale>(dataDetail) ?? [],
      statuses: (listIn<{ groupStatus: string }>(dataGroup) ?? []).map(({ groupStatus }) => groupStatus),
    }));
  });
  return dealers;
}

/** The dealer's sales that a status finds, or all of them if the dealer has no sale with this status any more. */
export function salesWith({ sales, statuses }: Dealer, status = '') {
  const found = finder(statuses.includes(status) ? status : '');
  return sales.filter(({ ProductName, ProductCode, statusEvident }) => found(ProductName, ProductCode, statusEvident));
}

export const fieldsOf = ({ dataUpdate }: EvidenceSale) => listIn<InfoField>(dataUpdate) ?? [];
