import { DatabaseSync } from 'node:sqlite';
import { compare, timed } from '../../../bench/compare';
import { Insert, query, UpGradeDB } from '../database';
import { type TableDefinition, trackingDetail, trackingDetailHistory, trackingDetailResult } from '../tables';
import { getListDataTracking } from '../tracking/items';

const items = Array.from({ length: 5000 }, (_, id) => ({
  id,
  trackingId: 12,
  competitorId: id % 7,
  categoryId: id % 11,
  category: 'Tivi',
  subCatId: id % 5,
  orderBy: 5000 - id,
}));
const history = items.map(({ id }) => ({ shopId: 5, itemId: id, display: id % 9 }));

const fields = ({ tableFields }: TableDefinition) =>
  tableFields.map(({ columnName, dataType }) => `${columnName} ${dataType}`);

test('a visit is seeded and listed, against the two statements alone', async () => {
  await UpGradeDB();
  await Insert(trackingDetail, items);
  await Insert(trackingDetailHistory, history);
  const ours = async () => {
    await query('DELETE FROM trackingDetailResult');
    return timed(() => getListDataTracking({ workId: 7, shopId: 5 }, 12));
  };

  const bare = new DatabaseSync(':memory:');
  for (const table of [trackingDetail, trackingDetailHistory, trackingDetailResult]) {
    bare.exec(`CREATE TABLE ${table.tableName} (${fields(table)})`);
  }
  const item = bare.prepare(
    'INSERT INTO trackingDetail (id, trackingId, competitorId, categoryId, category, subCatId, orderBy) VALUES (?,?,?,?,?,?,?)',
  );
  for (const row of items) item.run(...Object.values(row));
  const last = bare.prepare('INSERT INTO trackingDetailHistory (shopId, itemId, display) VALUES (?,?,?)');
  for (const row of history) last.run(...Object.values(row));
  const plain = async () => {
    bare.exec('DELETE FROM trackingDetailResult');
    return timed(() => {
      bare.exec(`INSERT INTO trackingDetailResult
          (workId, shopId, trackingId, itemId, competitorId, categoryId, category_viVN, subCatId, subCategory, display, price)
        SELECT 7, 5, trackingId, id, competitorId, categoryId, category, subCatId, subCategory, display, price
        FROM trackingDetail LEFT JOIN trackingDetailHistory ON itemId = id AND shopId = 5 WHERE trackingId = 12`);
      bare
        .prepare(
          `SELECT item.*, entry.display, entry.price, entry.upload, entry.note, entry.textValue
           FROM trackingDetailResult AS entry JOIN trackingDetail AS item ON id = itemId WHERE workId = 7
           ORDER BY item.categoryId, item.subCatId, item.competitorId, item.orderBy`,
        )
        .all();
    });
  };
  await compare('5,000 rows of a visit seeded and listed, Node', ours, plain);
});
