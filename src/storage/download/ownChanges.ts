import type { Database, Statement } from '@/platform/sqlite';
import { storeList, type TableDefinition, taskList } from '../tables';

interface Watched {
  table: TableDefinition;
  key: string[];
  columns: string[];
}

/**
 * Columns of the server's tables that the user's work changes: by sending a report, starting the day or taking a
 * store's photo.
 */
const watched: Watched[] = [
  { table: taskList, key: ['shopId', 'reportId'], columns: ['taskDone', 'taskAlter', 'fistTask'] },
  {
    table: storeList,
    key: ['shopId', 'shopCode'],
    columns: ['timeIn', 'address', 'imageUrl', 'latitude', 'longitude'],
  },
];

const state = ({ table, key, columns }: Watched) => `SELECT ${[...key, ...columns]} FROM ${table.tableName}`;
const before = ({ table }: Watched) => `temp.${table.tableName}Before`;
const own = ({ table }: Watched) => `temp.${table.tableName}Own`;

/** Saves the state of the watched columns before the server is asked. */
export async function noteState(database: Database) {
  for (const one of watched) {
    await database.exec(`DROP TABLE IF EXISTS ${before(one)}; CREATE TABLE ${before(one)} AS ${state(one)}`);
  }
}

/** Adds statements that restore what the user has changed since `noteState`, which is newer than the server's rows. */
export function keepingChanges(table: TableDefinition, replacing: Statement[]): Statement[] {
  const one = watched.find((other) => other.table === table);
  if (!one) return replacing;
  const { tableName } = table;
  const values = one.columns.map((column) => `${column} = own.${column}`);
  const same = one.key.map((column) => `own.${column} IS ${tableName}.${column}`);
  return [
    { sql: `CREATE TABLE ${own(one)} AS ${state(one)} EXCEPT SELECT * FROM ${before(one)}` },
    ...replacing,
    { sql: `UPDATE ${tableName} SET ${values} FROM ${own(one)} AS own WHERE ${same.join(' AND ')}` },
    { sql: `DROP TABLE ${own(one)}` },
  ];
}
