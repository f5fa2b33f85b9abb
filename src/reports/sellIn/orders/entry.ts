import type { Check, Checks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { _competitorId } from '@/editions/config';
import { type NamedLine, SENT_LINE } from '@/storage/sellIn/lines';
import type { ReportVisit } from '@/storage/send/sendReport';
import { isUnderway, UNDERWAY } from '@/storage/send/underway';

/** A line while it is entered or changed. */
export type Entry = Partial<NamedLine>;

/** Whether a line has a product. Other brands are only ordered by category. */
export const hasProduct = ({ competitorId }: Pick<Entry, 'competitorId'>) =>
  !competitorId || competitorId === _competitorId;

/** The number that an invoice gets on this day. */
export const newOrderNo = () => `HD${dayjs().format('DDMMYY')}`;

interface Facts {
  entry: Entry;
  visit: ReportVisit;
}

const mustBe =
  (field: keyof Entry, isRight: (entry: Entry) => boolean, text: string): Check<Facts> =>
  ({ entry }) =>
    !isRight(entry) && { text, by: 'toast', at: { field } };

/** A price is optional, but must reach the minimum. */
const isPrice = (price: number | null | undefined, least: number) => !price || price >= least;

export const entryChecks: Checks<Facts> = [
  ({ visit }) => isUnderway(visit) && { text: UNDERWAY, by: 'toast' },
  ({ entry }) => entry.isUploaded === 1 && { text: SENT_LINE, by: 'toast' },
  mustBe('dealerId', ({ dealerId }) => !!dealerId, 'Bạn chưa chọn nhà phân phối'),
  mustBe('competitorId', ({ competitorId }) => !!competitorId, 'Bạn chưa chọn hãng'),
  mustBe('categoryId', ({ categoryId }) => !!categoryId, 'Bạn chưa chọn ngành hàng'),
  mustBe('productId', (entry) => !hasProduct(entry) || !!entry.productId, 'Bạn chưa chọn sản phẩm'),
  mustBe('priceNPP', ({ priceNPP }) => isPrice(priceNPP, 1000), 'Giá nhà phân phối phải lớn hơn 1000 VNĐ'),
  mustBe('priceValue', ({ priceValue }) => isPrice(priceValue, 10_000), 'Giá phải lớn hơn 10000 VNĐ'),
  mustBe('quantityValue', ({ quantityValue }) => !!quantityValue, 'Số lượng phải lớn hơn 0'),
];

/** The line as it is saved in the database. */
export const lineOf = (entry: Entry, { shopId, workDate }: ReportVisit) => ({
  id: entry.id,
  shopId: shopId ?? null,
  workDate: workDate ?? null,
  orderNo: entry.orderNo ?? null,
  dealerId: entry.dealerId ?? null,
  competitorId: entry.competitorId ?? null,
  categoryId: entry.categoryId ?? null,
  productId: entry.competitorId === _competitorId ? (entry.productId ?? 0) : 0,
  priceNPP: entry.priceNPP ?? 0,
  priceValue: entry.priceValue ?? 0,
  quantityValue: entry.quantityValue ?? null,
  notes: entry.notes ?? '',
  isUploaded: 0,
});
