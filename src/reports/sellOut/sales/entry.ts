import { dayjs } from '@/core/format/dates';
import type { WorkInfo } from '@/core/state/types';
import { _competitorId, _competitorName } from '@/editions/config';
import { uuid } from '@/platform/uuid';
import type { NewSale, Sale } from '@/storage/sellOut/sales';
import { type Catalogue, firstChoice } from './catalogue';
import type { Entry } from './fields';

/** The customer's details, which the next sale may begin with. */
export interface Kept {
  isOn: boolean;
  sale: NewSale;
}

const keptNames = [
  'reportDate',
  'customer',
  'address',
  'phone',
  'statusVerify',
  'itemClassify',
  'promotionType',
  'taxCode',
  'email',
  'paymentMethod',
  'flag',
] as const;

export const dayText = (date: unknown) => dayjs(String(date)).format('YYYY-MM-DD');

export function newEntry(catalogue: Catalogue, { workDate }: Partial<WorkInfo>, kept: Kept): Entry {
  const known = keptNames.filter((name) => kept.isOn && kept.sale[name]);
  return {
    ...firstChoice(catalogue),
    reportDate: dayText(workDate),
    ...Object.fromEntries(known.map((name) => [name, kept.sale[name]])),
    // Links the photos of the invoice to the sale.
    guiId: uuid(),
  };
}

const texts = [
  'productCode',
  'productName',
  'serial',
  'IMEI2',
  'sellComment',
  'customer',
  'address',
  'phone',
  'gender',
  'age',
  'color',
  'category',
  'subcategory',
  'segment',
  'subsegment',
  'statusVerify',
  'itemClassify',
  'promotionType',
  'taxCode',
  'email',
  'paymentMethod',
] as const satisfies (keyof Sale)[];

/** The row that an entry becomes. */
export const saleOf = (entry: Entry, { workId, shopId }: Partial<WorkInfo>): NewSale => ({
  ...Object.fromEntries(texts.map((name) => [name, entry[name] ?? ''])),
  workId,
  shopId,
  reportDate: entry.reportDate,
  guiId: entry.guiId,
  productId: entry.productId ?? 0,
  categoryId: entry.categoryId ?? 0,
  competitorId: entry.competitorId || _competitorId,
  division: entry.division || _competitorName,
  // A serial number belongs to one piece.
  quantity: entry.serial ? 1 : entry.quantity,
  price: entry.price || '',
  flag: entry.flag ? 1 : 0,
  upload: 0,
});
