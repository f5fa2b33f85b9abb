import type { WorkInfo } from '@/core/state/types';
import { dravoApp, ofEdition, velmarApp } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { type Row, trackingDetail, trackingDetailResult } from '../tables';
import { entered } from '../visitRows/entered';
import { type Ids, idsOf } from '../visitRows/ids';
import { seedVisit } from '../visitRows/seedVisit';

/** An item of a tracking, such as a model of another brand or a question. */
export type Item = Row<typeof trackingDetail>;
/** A visit's entry for an item. */
export type Entry = Row<typeof trackingDetailResult>;
export type Visit = Partial<WorkInfo>;

/** An item with the visit's entry. */
export interface ItemOfVisit extends Omit<Item, 'textValue'>, Pick<Entry, 'display' | 'price' | 'upload' | 'note'> {
  textValue: string;
  /** 1: the item is answered with a text. */
  isInputText: number;
}

export const listed = (trackingIds: Ids) => JSON.stringify(idsOf(trackingIds));

/** The sort keys between the category and `orderBy`. The screens group by them. */
const between = ofEdition({ [velmarApp]: [], [dravoApp]: ['item.competitorId', 'item.subCatId'] }, [
  'item.subCatId',
  'item.competitorId',
]);
const order = ['item.categoryId', ...between, 'item.orderBy', 'entry.rowid'];
const itemColumns = Object.keys(trackingDetail.columns)
  .filter((name) => name !== 'textValue')
  .map((name) => `item.${name}`);

/** The visit's entries of some trackings. Missing ones are added with the store's last values. */
export async function getListDataTracking({ workId, shopId }: Visit, trackingIds: Ids): Promise<ItemOfVisit[]> {
  const values = valuesOf([workId, shopId, listed(trackingIds)]);
  await seedVisit(trackingDetailResult, {
    visit: { workId },
    item: ['itemId'],
    columns: {
      shopId: '?2',
      trackingId: 'trackingId',
      itemId: 'item.id',
      competitorId: 'competitorId',
      categoryId: 'categoryId',
      category_viVN: "IFNULL(NULLIF(category_viVN, ''), category)",
      subCatId: 'subCatId',
      subCategory: 'subCategory',
      display: 'last.display',
      price: 'last.price',
    },
    from: `trackingDetail AS item LEFT JOIN trackingDetailHistory AS last ON last.itemId = item.id AND last.shopId = ?2
      WHERE trackingId IN (SELECT value FROM json_each(?3))`,
    values,
  });
  return query<ItemOfVisit>(
    `WITH ids AS (SELECT value FROM json_each(?3)), notes AS MATERIALIZED (
       SELECT trackingId, MAX(note) AS note FROM trackingDetailResult WHERE workId = ?1 GROUP BY trackingId
     )
     SELECT ${itemColumns}, entry.display, entry.price, entry.upload,
       (SELECT note FROM notes WHERE trackingId = entry.trackingId) AS note,
       IIF(${entered('entry.textValue')}, entry.textValue, '') AS textValue, IFNULL(item.textValue, 0) AS isInputText
     FROM trackingDetailResult AS entry JOIN trackingDetail AS item ON item.id = entry.itemId AND item.trackingId IN ids
     WHERE workId = ?1 AND shopId = ?2 AND entry.trackingId IN ids ORDER BY ${order}`,
    values,
  );
}

/** The items of some trackings with what the visit has of them. */
export const getListItemDisplayROSK = ({ workId, shopId }: Visit, trackingIds: Ids) =>
  query<Item & Pick<Entry, 'display' | 'price'>>(
    `SELECT item.*, entry.display, entry.price FROM trackingDetail AS item
     LEFT JOIN trackingDetailResult AS entry ON entry.itemId = item.id AND workId = ? AND shopId = ?
     WHERE item.trackingId IN (SELECT value FROM json_each(?)) ORDER BY item.rowid`,
    valuesOf([workId, shopId, listed(trackingIds)]),
  );

export const getListTrack = () => query<Item>('SELECT * FROM trackingDetail ORDER BY competitorId');

export const getListTrackZeph = (trackingId: number) =>
  query<Item>('SELECT * FROM trackingDetail WHERE trackingId = ? ORDER BY competitorId', [trackingId]);

export const getlistCompetitor = () =>
  query<{ idCom: number; name: string | null }>(
    'SELECT DISTINCT competitorId AS idCom, competitorName AS name FROM trackingDetail ORDER BY competitorId',
  );

export const entries = (condition: string, values: (SqlValue | undefined)[], first = '') =>
  query<Entry>(
    `SELECT * FROM trackingDetailResult WHERE workId = ? AND ${condition} ORDER BY ${first} rowid`,
    valuesOf(values),
  );

/** Everything that was counted in the visit. */
export const getAllListTrackRes = ({ workId }: Visit) => entries(entered('display'), [workId]);
