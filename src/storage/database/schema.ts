import type { Database } from '@/platform/sqlite';
import type { TableDefinition } from '../tables';
import * as definitions from '../tables';
import { assignedId } from '../tables/table';
import { type Answer, answer } from './answer';
import { openFileOf, Store } from './employeeFile';
import { exeSql } from './statements';

// `addTableSettingApp` creates `settingapp`, with its rows.
const { settingapp, mobileRaw, ...others } = definitions;
const baseTables: TableDefinition[] = Object.values(others);

/** The columns by which screens find rows. Without an index, tables that grow with every visit would get slower. */
const lookups = ['workId', 'photoDate', 'reportDate', 'workDate', 'name'];
/** The columns that find one row of a visit. */
const items = ['productId', 'itemId'];

/** The columns by which screens find the rows of a table, with the name of their index. */
function indexOf({ tableName, columns }: TableDefinition) {
  const lookup = lookups.find((name) => columns[name] && columns[name] !== assignedId);
  const names = lookup ? [lookup, ...items.filter((name) => columns[name])] : [];
  return { names, index: [tableName, ...names].join('_') };
}

/** Creates a table when it is missing. */
export function createTableNow(database: Database, table: TableDefinition) {
  const { tableName, tableFields } = table;
  const fields = tableFields.map(({ columnName, dataType }) => ` ${columnName} ${dataType} `);
  const statements = [{ sql: `CREATE TABLE IF NOT EXISTS ${tableName}(${fields.join(',')});` }];
  const { names, index } = indexOf(table);
  if (names.length) statements.push({ sql: `CREATE INDEX IF NOT EXISTS ${index} ON ${tableName}(${names})` });
  return answer(async () => (await database.write(statements))[0]);
}

/**
 * Statistics for SQLite's query planner. By default it expects some ten rows for a visit, and would read the whole
 * catalogue for each row. With these it expects a thousand.
 */
const sizes = `ANALYZE sqlite_schema;
  DELETE FROM sqlite_stat1;
  INSERT INTO sqlite_stat1 SELECT tbl_name, name, '100000 1000 1' FROM sqlite_schema WHERE type = 'index';
  ANALYZE sqlite_schema;`;

export const addColumn = (tableName: string, columnName: string, dataType: string) =>
  `ALTER TABLE ${tableName} ADD ${columnName} ${dataType} NULL`;

/** Adds the tables, columns and indexes that a database lacks. Returns whether it has all of them now. */
async function complete(database: Database, tables: TableDefinition[]): Promise<boolean> {
  const { res = [] } = await exeSql<{ path: string }>(
    database,
    `SELECT lower(name) AS path FROM sqlite_schema UNION ALL
     SELECT lower(m.name || '.' || c.name) FROM sqlite_schema AS m JOIN pragma_table_info(m.name) AS c
     WHERE m.type = 'table'`,
  );
  const present = new Set(res.map(({ path }) => path));
  const lacks = (path: string) => !present.has(path.toLowerCase());
  let [changes, faults] = [0, 0];
  const change = async (what: string, changed: Promise<Answer<unknown>>) => {
    changes++;
    const { err } = await changed;
    if (!err) return;
    faults++;
    console.log(`errTable ${what}: ${err.message}`);
  };
  for (const table of tables) {
    const { tableName, columns } = table;
    const isNew = lacks(tableName);
    for (const [name, type] of Object.entries(columns)) {
      const path = `${tableName}.${name}`;
      if (!isNew && lacks(path)) await change(path, exeSql(database, addColumn(tableName, name, type)));
    }
    if (isNew || lacks(indexOf(table).index)) await change(tableName, createTableNow(database, table));
  }
  if (changes)
    await change(
      'sizes',
      answer(() => database.exec(sizes)),
    );
  return !faults;
}

/** Creates an employee's database at the sign-in. An existing one keeps its data. */
export async function CreateDb(employeeId: string | number): Promise<void> {
  const { res: database, err } = await answer(() => openFileOf(employeeId));
  if (database) await complete(database, baseTables);
  else console.log(`create db: ${err.message}`);
}

const allTables = [...baseTables, mobileRaw];

/** A hash of the table definitions. */
const build = () => {
  const text = JSON.stringify(allTables.map((table) => [table.tableName, table.columns, indexOf(table).index]));
  let number = 0;
  for (let index = 0; index < text.length; index++) number = (Math.imul(number, 31) + text.charCodeAt(index)) | 0;
  return number;
};

/**
 * Adds the tables and columns that a database of another build lacks. If this build has already done so, as at most
 * starts, that takes a single query.
 */
export async function UpGradeDB(): Promise<void> {
  const database = await Store();
  const { res = [] } = await exeSql<{ user_version: number }>(database, 'PRAGMA user_version');
  const number = build();
  if (res[0]?.user_version === number || !(await complete(database, allTables))) return;
  await answer(() => database.exec(`PRAGMA user_version = ${number}`));
}
