/*
 * Keeps what other brands sold during a visit, in `trackingSellOut`. `getDataCompetitor` first
 * seeds the visit's rows from `trackingCompetitor` and then reads them; the screen changes or
 * clears those rows by way of `entries`. Shop, work and date together identify the visit in the
 * reads, the seeding and the clearing.
 */
import type { WorkInfo } from '@/core/state/types';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { ofScreen } from '../send/rowSends';
import { type Row, trackingSellOut } from '../tables';
import { asEntered, enteredColumns } from '../visitRows/enteredColumns';
import { seedVisit } from '../visitRows/seedVisit';

/** What a brand sold in a category during a visit. */
export type BrandSales = Row<typeof trackingSellOut>;

type Visit = Partial<WorkInfo>;

/**
 * A missing member becomes null, and `= NULL` is not true in SQL, so `rowsOf` finds nothing for an
 * incomplete visit. The members stand in the order of its placeholders.
 */
const ofVisit = ({ shopId, workId, workDate }: Visit) => ({
  shopId: shopId ?? null,
  workId: workId ?? null,
  workDate: workDate ?? null,
});

const rowsOf = (condition = '') => {
  return (visit: Visit) =>
    query<BrandSales>(
      `SELECT * FROM trackingSellOut WHERE shopId = ? AND workId = ? AND workDate = ? ${condition} ORDER BY id`,
      valuesOf(ofVisit(visit)),
    );
};

const all = rowsOf();

/** A row for each brand and category that is tracked. */
export async function getDataCompetitor(visit: Visit): Promise<BrandSales[]> {
  await seedVisit(trackingSellOut, {
    visit: ofVisit(visit),
    item: ['competitorId', 'categoryId'],
    columns: {
      competitorId: 'competitorId',
      competitorName: 'competitorName',
      categoryId: 'categoryId',
      categoryName: 'categoryName',
      upload: '0',
    },
    from: 'trackingCompetitor',
  });
  return all(visit);
}

/**
 * A typed 0 counts as a result: quantity 0 with amount NULL is returned, while a seeded row with
 * both NULL is not.
 */
export const getTrackingSellOutResult = rowsOf('AND (quantity IS NOT NULL OR amount IS NOT NULL)');

const entries = enteredColumns(trackingSellOut, { quantity: asEntered, amount: asEntered });

export const updateItemTrackingSellOut = (row: Pick<BrandSales, 'id'> & Partial<BrandSales>) =>
  entries.change({ id: row.id }, row);

export const clearDataTrackingSellOut = (visit: Visit) => entries.clear(ofVisit(visit));

export const uploadTrackingSellOut = ofScreen(trackingSellOut, (_, rows: BrandSales[]) => ({
  id: rows.map(({ id }) => id),
}));
