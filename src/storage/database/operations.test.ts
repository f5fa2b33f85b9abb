/*
 * Runs the current and the earlier table operations against a fresh database with two known
 * competitors. Most tests perform an operation and then compare the rows that `names` reads back.
 * Together they fix what is written for missing values, and that wrong parameters or odd names
 * come back as `{ err }` with the rows unchanged.
 */
import type { Database } from '@/platform/sqlite';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { competitor, marketPriceResult, type TableDefinition } from '../tables';
import { DeleteAll, Insert, QueryStringSql, query, Store, Update, UpGradeDB } from '.';
import {
  DeleteItem,
  exeSqlNoQuery,
  InsertItems,
  replaceQueryString,
  SelectItems,
  SelectItemsClause,
  Selects,
  UpdateItem,
} from './earlier';

let database: Database;

// The databases are erased before `UpGradeDB`, so no test sees the rows of another. The member
// `more` has no column, and `Insert` leaves it out.
beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  database = await Store();
  await Insert(competitor, [
    { competitorId: 1, competitorName: 'Zeph', sortList: 2 },
    { competitorId: 2, competitorName: 'Dravo', more: 'no column' },
  ]);
});

const names = () => query('SELECT competitorId AS id, competitorName AS name, refId FROM competitor ORDER BY 1');
const [first, second] = [
  { id: 1, name: 'Zeph', refId: null },
  { id: 2, name: 'Dravo', refId: null },
];

test('Insert takes all records or none', async () => {
  expect(await Insert(competitor, [])).toBe(0);
  // The repeated id 1 makes the third record fail, and the first two must disappear with it.
  expect(await Insert(marketPriceResult, [{ id: 1 }, { id: 2 }, { id: 1 }])).toEqual({ err: expect.any(Error) });
  expect(await query('SELECT * FROM marketPriceResult')).toEqual([]);
  expect(await names()).toEqual([first, second]);
});

test('Update writes by key, leaves out what fails, and counts', async () => {
  // With this index the first record fails, because row 2 still has the name Dravo when it is
  // written. The second changes one row and the third finds none, so the count is 0 + 1 + 0 = 1.
  await database.exec('CREATE UNIQUE INDEX one ON competitor (competitorName)');
  const records = [
    { competitorId: 1, competitorName: 'Dravo' },
    { competitorId: 2, competitorName: 'Volna', refId: 'x' },
    { competitorId: 3 },
  ];
  expect(await Update(competitor, records, 'competitorId')).toEqual({ rowsAffected: 1 });
  expect(await names()).toEqual([first, { id: 2, name: 'Volna', refId: 'x' }]);
});

test('InsertItems takes the members that are columns, also with a capital letter', async () => {
  // `CompetitorId` finds its column because only the first letter's case is ignored. Null and
  // undefined are saved as the text "null", but the second item has no `competitorName` at all, so
  // that column is not written and stays NULL.
  const items = [
    { other: 1, CompetitorId: 3, competitorName: null, last: 1 },
    { refId: undefined, competitorId: 4 },
  ];
  expect((await InsertItems(database, 'competitor', items)).err).toBeUndefined();
  expect(await names()).toEqual([
    first,
    second,
    { id: 3, name: 'null', refId: null },
    { id: 4, name: null, refId: 'null' },
  ]);
});

test('UpdateItem and DeleteItem change the rows that fulfil all conditions, or every row', async () => {
  // A value that is no number is saved as its text, so `true` becomes "true". The table is found
  // as "Competitor" because SQLite ignores case in names.
  const changes = { competitorName: null, refId: true };
  expect(await UpdateItem(database, 'Competitor', changes, { competitorId: 1, sortList: 2 })).toMatchObject({
    res: { rowsAffected: 1 },
  });
  expect(await names()).toEqual([{ id: 1, name: 'null', refId: 'true' }, second]);
  // An undefined condition is compared as the text "undefined", which no row has. Nothing is
  // deleted, and row 2 is still there for the next update.
  await DeleteItem(database, 'competitor', { competitorId: 2, competitorName: undefined });
  await UpdateItem(database, 'competitor', { refId: 5 });
  expect(await names()).toEqual([
    { id: 1, name: 'null', refId: '5' },
    { ...second, refId: '5' },
  ]);
  await DeleteItem(database, 'competitor', { competitorId: 2 });
  expect(await names()).toHaveLength(1);
  await DeleteItem(database, 'competitor');
  expect(await names()).toEqual([]);
});

test('selecting by conditions, with columns and a clause of our own', async () => {
  expect((await SelectItems(database, 'competitor', '*')).res).toHaveLength(2);
  // Columns go into the statement as SQL text, which is why an expression with an alias works
  // here.
  const [count] = (await Selects('competitor', ['COUNT(*) AS count'], { competitorName: 'Zeph' })).res ?? [];
  expect(count).toEqual({ count: 1 });
  const { res } = await SelectItemsClause(
    database,
    'competitor',
    ['sortList'],
    { competitorId: 1 },
    'GROUP BY sortList',
  );
  expect(res).toEqual([{ sortList: 2 }]);
});

/**
 * Used as plain SQL, this name would end the SET part early and turn the rest of the statement
 * into a comment.
 */
const injected = 'competitorName = "x" WHERE 1 --';
// Backticks matter in the third case: SQLite can take an unknown name in double quotes for a text,
// which would make the condition comparable instead of an error. `Update` returns no `err` member
// when it succeeds, so the last case puts one in first to fit the common type.
test.each<[string, () => Promise<{ err?: Error }>]>([
  ['a member to set', () => UpdateItem(database, 'competitor', { [injected]: 1 })],
  ['a condition to update by', () => UpdateItem(database, 'competitor', { refId: 1 }, { '1 = 1 OR refId': 1 })],
  ['a condition that only looks like a text', () => DeleteItem(database, 'competitor', { 'x" OR "x': 'x' })],
  ['a condition to select by', () => SelectItems(database, 'competitor', '*', { '` OR 1 --': 1 })],
  ['a table to empty', () => DeleteItem(database, 'competitor WHERE 1 --', {})],
  ['a table to fill', () => InsertItems(database, 'competitor(refId) VALUES (1) --', [{ refId: 1 }])],
  ['a key column', async () => ({ err: undefined, ...(await Update(competitor, [{}], '1 = 1 OR refId')) })],
])('an odd name is refused: %s', async (_, call) => {
  expect((await call()).err).toBeInstanceOf(Error);
  expect(await names()).toEqual([first, second]);
});

/**
 * Gets a value past the type checker, as a server's reply could bring it at run time.
 */
const wrong = (value: unknown) => value as never;
test.each<[string, () => Promise<unknown>]>([
  ['Required parameter missing', () => InsertItems(database, 'posm', wrong(undefined))],
  ['Required parameter missing', () => DeleteAll(wrong(undefined))],
  ['Parameter tableName expects string but number', () => DeleteItem(database, wrong(5))],
  ['Parameter items expects array but object', () => Insert(competitor, wrong({}))],
  ['Parameter tableFields expects array but undefined', () => Insert({} as TableDefinition, [])],
  ["Parameter columns expects Array or '*' but [object String]", () => Selects('posm', wrong('id'))],
  ['Parameter item expects object but [object Array]', () => UpdateItem(database, 'posm', wrong([]))],
  ['Parameter primaryKey expects string but undefined', () => Update(competitor, [], wrong(undefined))],
])('%s', async (message, call) => {
  expect(await call()).toEqual({ err: new Error(message) });
});

test('a statement returns its rows or an error, and `exeSqlNoQuery` returns 1 or 0', async () => {
  // A statement that returns no rows still succeeds, with an empty list.
  expect(await QueryStringSql('DELETE FROM competitor WHERE competitorId = ?', [2])).toEqual({ res: [] });
  expect((await QueryStringSql('SELECT unknown')).err?.message).toContain('no such column');
  expect(await exeSqlNoQuery(database, 'UPDATE competitor SET refId = ?', ['x'])).toBe(1);
  expect(await exeSqlNoQuery(database, 'UPDATE nothing SET refId = 1')).toBe(0);
  expect(await names()).toEqual([{ ...first, refId: 'x' }]);
});

test('named parameters become placeholders in the order of the text', async () => {
  const sql = 'SELECT @shopId AS shop, @auditDate AS day, @shopId AS again, @note AS note, @shopIds';
  expect(replaceQueryString(sql, { shopId: 5, auditDate: 0 }, ['shopId', 'auditDate', 'note'])).toEqual([
    'SELECT ? AS shop, ? AS day, ? AS again, ? AS note, @shopIds',
    [5, null, 5, null],
  ]);
});
