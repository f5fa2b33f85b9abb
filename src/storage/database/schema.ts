import type { Database } from '@/platform/sqlite';
import type { TableDefinition } from '../tables';
import * as definitions from '../tables';
import { assignedId } from '../tables/table';
import { answer } from './answer';
import { openFileOf, Store } from './employeeFile';
import { identifier } from './identifier';
import { exeSql, QueryStringSql } from './statements';

// `settingapp` is made with its rows by whoever first needs it.
const { settingapp, mobileRaw, ...others } = definitions;
const baseTables: TableDefinition[] = Object.values(others);

/** What screens find rows by: the tables that grow with every visit would otherwise get slower by the day. */
const lookups = ['workId', 'photoDate', 'reportDate', 'workDate'];
/** One row of a visit. */
const items = ['productId', 'itemId'];

/** Creates a table when it is missing. */
export function createTableNow(database: Database, { tableName, tableFields, columns }: TableDefinition) {
  const fields = tableFields.map(({ columnName, dataType }) => ` ${columnName} ${dataType} `);
  const statements = [{ sql: `CREATE TABLE IF NOT EXISTS ${tableName}(${fields.join(',')});` }];
  const lookup = lookups.find((name) => columns[name] && columns[name] !== assignedId);
  if (lookup) {
    const names = [lookup, ...items.filter((name) => columns[name])];
    statements.push({ sql: `CREATE INDEX IF NOT EXISTS ${tableName}_${names.join('_')} ON ${tableName}(${names})` });
  }
  return answer(async () => (await database.write(statements))[0]);
}

export const DropTable = (database: Database, tableName: string) =>
  answer(() => database.run(`DROP TABLE ${identifier(tableName)};`));

/** SQLite takes a visit for some ten rows, and would read the whole catalogue for each. This tells it of a thousand. */
const sizes = `ANALYZE sqlite_schema;
  DELETE FROM sqlite_stat1;
  INSERT INTO sqlite_stat1 SELECT tbl_name, name, '100000 1000 1' FROM sqlite_schema WHERE type = 'index';
  ANALYZE sqlite_schema;`;

async function createTables(database: Database, tables: TableDefinition[]) {
  for (const table of tables) {
    const { err } = await createTableNow(database, table);
    if (err) console.log(`errTable ${table.tableName}: ${err.message}`);
  }
  const { err } = await answer(() => database.exec(sizes));
  if (err) console.log(`sizes: ${err.message}`);
}

/** Makes an employee's database at the sign-in; one that is there keeps what it has. */
export async function CreateDb(employeeId: string | number): Promise<void> {
  const { res: database, err } = await answer(() => openFileOf(employeeId));
  if (database) await createTables(database, baseTables);
  else console.log(`create db: ${err.message}`);
}

const addColumn = (tableName: string, columnName: string, dataType: string) =>
  `ALTER TABLE ${tableName} ADD ${columnName} ${dataType} NULL`;

/** Brings a database of an older build up to date: every table and column that the definitions have. */
export async function UpGradeDB(): Promise<void> {
  const database = await Store();
  const tables = [...baseTables, mobileRaw];
  await createTables(database, tables);
  const { res: present } = await exeSql<{ path: string }>(
    database,
    `SELECT lower(m.name || '.' || c.name) AS path FROM sqlite_schema AS m JOIN pragma_table_info(m.name) AS c
     WHERE m.type = 'table'`,
  );
  if (!present) return;
  const known = new Set(present.map(({ path }) => path));
  for (const { tableName, columns } of tables) {
    for (const [columnName, dataType] of Object.entries(columns)) {
      if (known.has(`${tableName}.${columnName}`.toLowerCase())) continue;
      const { err } = await exeSql(database, addColumn(tableName, columnName, dataType));
      if (err) console.log(`${tableName}.${columnName}: ${err.message}`);
    }
  }
}

/** Adds a column to a table that exists and lacks it. */
export async function AddColum({ tableName }: TableDefinition, columnName: string, dataType: string): Promise<void> {
  const { res = [] } = await QueryStringSql<{ name: string }>(`PRAGMA table_info(${tableName})`);
  if (!res.length || res.some(({ name }) => name === columnName)) return;
  await QueryStringSql(addColumn(tableName, columnName, dataType));
}
