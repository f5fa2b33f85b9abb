import { agrees, type Check, type Checks, online, type Stop } from '@/core/checks/checks';
import type { PhotoInfo } from '@/core/state/types';
import type { getDisplayResult } from '@/storage/display/entries';
import type { DisplayedProduct } from '@/storage/display/products';
import type { ReportVisit } from '@/storage/send/sendReport';

export type EnteredRow = Awaited<ReturnType<typeof getDisplayResult>>[number];

/** What is looked at before a report on displayed products is sent. */
export interface DisplayFacts {
  /** What was entered in the visit, of every brand. */
  rows: readonly EnteredRow[];
  /** The products of the report, entered or not: those of the own brand unless it asks for all. */
  products: readonly DisplayedProduct[];
  photos: readonly Pick<PhotoInfo, 'photoType' | 'dataUpload'>[];
  visit: ReportVisit;
}

/** What prices are, and what bonuses are. */
export const amount = { min: 10_000, step: 1000 };
export const bonus = { min: 1000, step: 1000 };

export const nothing: Stop = { text: 'Vui lòng làm báo cáo' };

type Named = Pick<EnteredRow, 'division' | 'categoryName' | 'productName'>;

/** Names a product behind what is wrong with it. */
export const ofProduct = (text: string) => {
  return <Row extends Named>({ division, categoryName, productName }: Row) => ({
    text: `${text} Hãng: ${division}  - Loại : ${categoryName}  - sản phẩm: ${productName}`,
    title: 'Thông báo',
  });
};

/** What travels when the products that were left empty do, too. */
export const everyProduct = ({ products }: DisplayFacts): object[] => [...products];

/** Tests products, all or some, in the place of what was entered. */
export const ofProducts =
  (
    check: Check<Pick<DisplayFacts, 'products'> & { rows: readonly DisplayedProduct[] }>,
    isMeant = (_: DisplayedProduct) => true,
  ): Check<DisplayFacts> =>
  ({ products }) =>
    check({ products, rows: products.filter(isMeant) });

export const sureToSend = agrees('Chú ý', 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?');

/** How most of these reports end their checks. */
export const lastQuestion: Checks<unknown> = [sureToSend, online('toast')];
