import { compare, timed } from '../../../bench/compare';
import { productRows } from '../../../bench/products';
import { Insert, Store, UpGradeDB } from '../database';
import { getListDisplayByModel, updatePOPDisplayBymodel, uploadDataDisplayByModel } from '../display/models';
import { getDisplayProduct, updateItemDisplay } from '../display/products';
import { getListCompetitorProduct, updateItemCompetitor } from '../otherBrands/rows';
import { uploadDataCompetitorReport } from '../otherBrands/sends';
import { everyBrand } from '../queries/brands';
import { UploadController } from '../send/UploadController';
import { products, trackingDetail } from '../tables';
import { insertTracking } from '../tracking/entries';
import { getListDataTracking } from '../tracking/items';

jest.mock('@/core/overlay/toasts');

let last = 10_000;
/** A visit of its own for each run. */
const newVisit = () => ({ workId: ++last, shopId: 5, workDate: 20270000 + last, reportId: 12 });
type Visit = ReturnType<typeof newVisit>;

/** For each table, the columns to fill in old rows, and a function that opens a report, types into it and sends it. */
const reports: Record<string, [columns: string, play: (visit: Visit) => Promise<unknown>]> = {
  display: [
    'workId, productId',
    async (visit) => {
      const rows = await getDisplayProduct(visit, everyBrand);
      for (const { productId } of rows.slice(0, 20)) await updateItemDisplay({ productId, quanity: 2 }, visit);
      await UploadController.DataDisplay(rows, visit);
    },
  ],
  displayCompetitor: [
    'workId, divisionId',
    async (visit) => {
      const rows = await getListCompetitorProduct(visit);
      for (const row of rows.slice(0, 20)) await updateItemCompetitor({ ...row, quantity: 2 }, visit);
      await uploadDataCompetitorReport(rows, visit);
    },
  ],
  posmByShop: [
    'reportDate, productId',
    async (visit) => {
      const rows = await getListDisplayByModel(visit);
      for (const { productId } of rows.slice(0, 20))
        await updatePOPDisplayBymodel({ productId, displayValue: 2 }, visit);
      await uploadDataDisplayByModel(rows, visit);
    },
  ],
  trackingDetailResult: [
    'workId, itemId',
    async (visit) => {
      const rows = await getListDataTracking(visit, 12);
      for (const row of rows.slice(0, 20)) await insertTracking(visit, row, 2);
      await UploadController.DataTrackingCompetitor(visit, 12);
    },
  ],
};

test.each(Object.entries(reports))(
  'a report on %s costs the same after a year',
  async (table, [columns, play]) => {
    globalThis.fetch = async () => new Response('{"statusId":200}');
    await UpGradeDB();
    await Insert(products, productRows(1000));
    await Insert(
      trackingDetail,
      productRows(1000).map(({ productId }) => ({ id: productId, trackingId: 12 })),
    );
    const run = () => timed(() => play(newVisit()));
    let first = Number.POSITIVE_INFINITY;
    for (let round = 0; round < 7; round++) first = Math.min(first, await run());
    await (await Store()).exec(`INSERT INTO ${table} (${columns}, upload)
    WITH RECURSIVE old(row) AS (SELECT 0 UNION ALL SELECT row + 1 FROM old WHERE row < 1999999)
    SELECT row / 1000, row % 1000, 1 FROM old`);
    await compare(`${table}: 1,000 rows beside 2,000,000`, run, async () => first);
  },
  120_000,
);
