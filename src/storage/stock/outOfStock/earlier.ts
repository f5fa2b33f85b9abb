// The out-of-stock lines of a visit as an earlier screen had them, one for each product of the own brand. `oosFull` says
// on all of them that nothing is out of stock.
import type { UploadReply } from '@/core/request/reply';
import type { WorkInfo } from '@/core/state/types';
import { _competitorId, URL_UPLOAD_OOS } from '@/editions/config';
import { query } from '../../database';
import { valuesOf } from '../../database/rows';
import { isProduct } from '../../queries/productQuery';
import { byDialog, type ReportVisit, sendReport, type Way } from '../../send/sendReport';
import { oos, type products, type Row } from '../../tables';
import { entered } from '../../visitRows/entered';
import { changeRows, noteRows } from '../../visitRows/saveValue';
import { seedVisit } from '../../visitRows/seedVisit';
import { visitDate } from '../../visitRows/visitDate';

export type Line = Row<typeof oos>;
type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

/** Adds the lines of a visit that has none, with the state that the store had for each product on that day. */
export const insertOOSList = (visit: Visit) =>
  seedVisit(oos, {
    visit: { workId: visit.workId },
    item: ['productId'],
    columns: { productId: 'products.productId', oos: 'last.oos' },
    from: `products LEFT JOIN oosHistory AS last
      ON last.productId = products.productId AND last.shopId = ?1 AND last.workDate = ?2 WHERE type = ?3 AND ${isProduct}`,
    values: valuesOf([visit.shopId, visitDate(visit), _competitorId]),
    once: true,
  });

export type LineOfVisit = Line &
  Pick<Product, 'productName' | 'productCode' | 'unit'> &
  Pick<Product, 'categoryId' | 'categoryName' | 'subCatId' | 'subCategory'>;

/** The visit's lines of a category, or of all with "Tất cả", whose product name or code contains the search text. */
export const OOSGetList = ({ workId }: Visit, category?: string | null, search?: string | null, onlyEntered = false) =>
  query<LineOfVisit>(
    `SELECT line.*, productName, productCode, unit, categoryId, categoryName, subCatId, subCategory
     FROM oos AS line JOIN products USING (productId)
     WHERE workId = ?1 AND (?2 = '' OR categoryName = ?2)
       AND (?3 = '' OR INSTR(LOWER(productName), LOWER(?3)) OR INSTR(LOWER(productCode), LOWER(?3)))
       AND (NOT ?4 OR ${entered('line.oos')})
     ORDER BY categoryId, subCatId, productId`,
    valuesOf([workId, category === 'Tất cả' ? '' : (category ?? ''), search ?? '', Number(onlyEntered)]),
  );

/** Like `OOSGetList`, but first adds the lines of a visit that has none. */
export async function setDataOOS(visit: Visit, ...filter: [string?, string?, boolean?]) {
  await insertOOSList(visit);
  return OOSGetList(visit, ...filter);
}

/** Saves the state of a product, as it is typed. */
export async function updateOOSItem({ workId, oosId }: Pick<Line, 'workId' | 'oosId'>, value: Line['oos']) {
  const opened = noteRows(oos, { workId, oosFull: 1 }, { oosFull: 0 });
  return (await changeRows(oos, { workId, oosId }, { oos: value })) && opened;
}

/** What a visit has to send: its entered lines, or one of the product "OOS" when nothing is out of stock. */
export async function getUploadOOS({ workId, shopId, ...visit }: Visit) {
  const unsent = 'FROM oos WHERE workId = ?1 AND isUploaded IS NOT 1 AND oosFull';
  const lines = await query<Line>(`SELECT * ${unsent} IS NOT 1 AND ${entered('oos')} ORDER BY oosId`, [workId ?? null]);
  if (lines.length) return lines;
  return query<Pick<Line, 'productId' | 'oos'> & Pick<WorkInfo, 'shopId' | 'workDate'>>(
    `SELECT ?2 AS shopId, ?3 AS workDate, productId, 0 AS oos FROM products
     WHERE productCode = 'OOS' AND EXISTS (SELECT 1 ${unsent} = 1) LIMIT 1`,
    valuesOf([workId, shopId, visitDate(visit)]),
  );
}

const way: Way<UploadReply> = {
  endpoint: {
    method: 'POST',
    address: URL_UPLOAD_OOS,
    failure: { status: 0, messeger: 'Kết nối với hệ thống thất bại, vui lòng thử lại trong giây lát' },
  },
  body: (visit, details) => ({
    ShopId: visit.shopId,
    WorkDate: visitDate(visit),
    oosDetail: JSON.stringify(details),
  }),
  told: byDialog,
  task: false,
  files: false,
};

/** Sends lines and tells the user how it went. `done` runs after every send. The screen marks the lines as sent. */
export async function uploadOOSData(
  visit: ReportVisit,
  lines: Pick<Line, 'productId' | 'oos'>[],
  success?: () => unknown,
  done?: () => unknown,
): Promise<void> {
  const ofDay = { ShopId: visit.shopId, WorkDate: visitDate(visit) };
  const data = lines.map(({ productId, oos }) => ({ ...ofDay, ProductId: productId, OOS: oos }));
  const { isAccepted } = await sendReport(way, visit, () => ({ data, photos: [] }));
  if (isAccepted) await success?.();
  await done?.();
}
