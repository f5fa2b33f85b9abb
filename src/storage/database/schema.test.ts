import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { mobileRaw, products, trackingDetail } from '../tables';
import { Insert, query, Store, UpGradeDB } from '.';
import { AddColum, DropTable } from './earlier';

beforeEach(eraseDatabases);

const schema = () => query('SELECT name, sql FROM sqlite_schema ORDER BY name');

test('a database of an older build gets what it lacks, keeps its rows, and the second run changes nothing', async () => {
  const database = await Store();
  await database.exec(`
    CREATE TABLE products (productId INTEGER, productName TEXT);
    INSERT INTO products VALUES (7, 'Tủ lạnh');
    CREATE TABLE trackingDetail (id INTEGER);
    CREATE TABLE photos (id INTEGER);
  `);
  await UpGradeDB();
  const upgraded = await schema();
  await UpGradeDB();
  expect(await schema()).toEqual(upgraded);
  expect(await query('SELECT productId, productName, details FROM products')).toEqual([
    { productId: 7, productName: 'Tủ lạnh', details: null },
  ]);
  expect(upgraded.map(({ name }) => name)).toContain('photos_photoDate');
  for (const table of [products, trackingDetail, mobileRaw]) expect(await Insert(table, [{ id: 1 }])).toBe(1);
});

test('a missing column is added once, if it is defined and the database has its table', async () => {
  const database = await Store();
  const columns = async () => (await query("SELECT name FROM pragma_table_info('mobileRaw')")).map(({ name }) => name);
  await AddColum(mobileRaw, 'jsonData');
  expect(await columns()).toEqual([]);
  await database.exec('CREATE TABLE mobileRaw (id INTEGER)');
  for (const name of ['jsonData', 'jsonData', 'extra TEXT, more']) await AddColum(mobileRaw, name);
  expect(await columns()).toEqual(['id', 'jsonData']);
  expect((await DropTable(database, 'mobileRaw')).err).toBeUndefined();
  expect((await DropTable(database, 'mobileRaw')).err?.message).toContain('no such table');
});
